import { AdminStat, figure, StatGrid } from '@/admin/kit';
import { fmtMnt, sumBy } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconCoins, IconTruck, IconWallet } from '@/design-system';
import { TONES } from '@/design-system/theme';
import { hasOrderStatus } from '@/domain/orders/status';

import { haulFeeOf, isAwaitingCenter } from './haul-rules';
import type { HaulList } from './queries';

/** Counted over every haul, whatever the tab and the search. */
export function HaulFigures({ list }: { list: HaulList }) {
  const t = useT();
  const waitingMnt = sumBy(list.rows.filter(isAwaitingCenter), haulFeeOf);
  const refunded = list.rows.filter((haul) => hasOrderStatus(haul, 'refunded'));

  return (
    <StatGrid>
      <AdminStat
        label={t('Хүлээгдэж буй төлбөр')}
        value={figure(list, fmtMnt(waitingMnt))}
        sub={t('Цэг хайж буй захиалга')}
        accent={TONES.amber}
        icon={IconWallet}
      />
      <AdminStat
        label={t('Нийт захиалга')}
        value={figure(list, list.rows.length)}
        sub={t('Бүх хог ачуулалт')}
        accent={TONES.blue}
        icon={IconTruck}
      />
      <AdminStat
        label={t('Буцаасан')}
        value={figure(list, refunded.length)}
        sub={t('Гараар буцаасан')}
        accent={TONES.red}
        icon={IconCoins}
      />
    </StatGrid>
  );
}
