import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { Card, Loader } from '@/design-system';
import { useMyHandins } from '@/domain/school/queries';
import type { ChildHandin } from '@/domain/school/records';
import { schoolStyles } from '@/widgets/school/styles';

import { InnerScreen } from '../../inner-screen';
import type { LogReader } from '../../log/log-filter';
import { LogList } from '../../log/log-list';
import { PanelSlice } from '../../panel-slice';
import { PupilHandinRow } from '../pupil-handin-row';
import { PupilTotals } from '../pupil-totals';
import { HandinDetail } from './handin-detail';

const HISTORY_LIMIT = 100;

const HANDINS: LogReader<ChildHandin> = {
  idOf: (handin) => handin.handinId,
  timeOf: (handin) => handin.createdAt?.getTime() ?? 0,
  searchedTexts: (handin) => [handin.schoolName, ...handin.lines.map((line) => line.name)],
};

/** The pupil's past hand-ins, the voided ones included. */
export function ChildHistoryScreen() {
  const t = useT();
  const { handins, ...read } = useMyHandins(HISTORY_LIMIT);
  const [opened, setOpened] = useState<ChildHandin>();

  return (
    <InnerScreen role="child" title={t('Түүх')} fillBody>
      <LogList
        role="child"
        rows={handins}
        reader={HANDINS}
        labels={{
          search: t('Сургууль эсвэл зүйлээр хайх'),
          anyStatus: t('Бүх тушаалт'),
          statuses: [
            { id: 'recorded', label: t('Хүчинтэй') },
            { id: 'voided', label: t('Хүчингүй') },
          ],
          noun: (count) => t('тушаалт', count),
          empty: t('Тушаалт хараахан алга.'),
          noMatch: t('Хайлтад тохирох тушаалт алга.'),
        }}
        header={<PupilTotals />}
        read={read}
        loader={
          <Card flush>
            <Loader role="child" style={schoolStyles.cardLoader} />
          </Card>
        }
        renderRow={(handin, position) => (
          <PanelSlice {...position}>
            <PupilHandinRow handin={handin} first={position.first} onOpen={setOpened} />
          </PanelSlice>
        )}
      />
      {opened ? <HandinDetail handin={opened} onClose={() => setOpened(undefined)} /> : null}
    </InnerScreen>
  );
}
