import { useMemo, useState } from 'react';

import { AdminListScreen, OptionChips, useMatches, useSearch } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { ErrorNote, IconTruck, NoteBlock } from '@/design-system';

import { HaulDialogs } from './haul-dialogs';
import { HaulFigures } from './haul-figures';
import { HaulRow } from './haul-row';
import { HAUL_TABS, haulSearchTexts, IS_IN_TAB, type HaulTab } from './haul-rules';
import { useHauls } from './queries';
import { useHaulDialogs } from './use-haul-dialogs';

/** Where staff oversee paid hauls and record the refunds that they make by hand. */
export function HaulAdmin() {
  const t = useT();
  const [tab, setTab] = useState<HaulTab>('refund');
  const search = useSearch(t('Нэр, төрөл, цэг, дугаараар хайх…'));
  const list = useHauls();
  const inTab = useMemo(() => list.rows.filter(IS_IN_TAB[tab]), [list.rows, tab]);
  const shown = useMatches(inTab, search, haulSearchTexts);
  const { refund, decline, error } = useHaulDialogs(list);

  function changeTab(next: HaulTab) {
    search.clear();
    setTab(next);
  }

  return (
    <AdminListScreen
      title={t('Хог ачуулах')}
      subtitle={t('Төлбөртэй хог ачуулах захиалгын хяналт ба гар буцаалт')}
      search={search}
      header={
        <>
          <NoteBlock icon={IconTruck}>
            {t(
              'Иргэн платформд төлбөр төлж хогоо ачуулдаг; цэг ачаад дуусгахад орлогоо авдаг. Хэрэв төлсөн захиалгыг ямар ч цэг гүйцэтгээгүй бол энд гараар буцаалт хийнэ (бодит мөнгийг byl-ээр гадуур шилжүүлнэ).',
            )}
          </NoteBlock>
          <HaulFigures list={list} />
          <ErrorNote>{error}</ErrorNote>
          <OptionChips scroll options={HAUL_TABS} value={tab} onChange={changeTab} />
        </>
      }
      read={list}
      rows={shown}
      keyOf={({ orderId }) => orderId}
      renderRow={(haul) => (
        <HaulRow
          haul={haul}
          stale={!list.confirmed}
          onRefund={refund.open}
          onDecline={decline.open}
        />
      )}
      empty={t(search.query ? 'Хайлтад тохирох захиалга алга.' : 'Энэ төлөвт захиалга алга байна.')}
    >
      <HaulDialogs refund={refund} decline={decline} />
    </AdminListScreen>
  );
}
