import { useState } from 'react';

import { AdminListScreen, EmptyNote, figure, useMatches, useSearch } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { IconWallet } from '@/design-system';

import { NewBatchCard, ReportOnlyNote } from './batch-notes';
import { BatchRow } from './batch-row';
import { batchSearchTexts, headlineBatch } from './batch-rules';
import { BatchStatusDialog, useBatchStatusDialog } from './batch-status-dialog';
import { HeadlineCard } from './headline-card';
import { NewBatchDialog } from './new-batch-dialog';
import { useSettlementBatches } from './queries';

/** The weekly settlement reports, which staff open and close by hand. */
export function AdminSettlements() {
  const t = useT();
  const search = useSearch(t('Долоо хоног, төлөв, дүн…'));
  const { batches, ...read } = useSettlementBatches();
  const shown = useMatches(batches, search, batchSearchTexts);
  const marking = useBatchStatusDialog(batches, read);
  const [creating, setCreating] = useState(false);
  const headline = headlineBatch(batches);
  const count = search.query ? `${shown.length} / ${batches.length}` : shown.length;

  return (
    <AdminListScreen
      title={t('Долоо хоногийн тооцоо')}
      subtitle={read.loading ? t('Уншиж байна…') : `${figure(read, count)} ${t('тооцооны багц')}`}
      search={search}
      header={
        <>
          {headline ? <HeadlineCard batch={headline} /> : null}
          <ReportOnlyNote />
          <NewBatchCard onPress={() => setCreating(true)} />
        </>
      }
      read={read}
      rows={shown}
      keyOf={({ batchId }) => batchId}
      renderRow={(batch) => <BatchRow batch={batch} onMark={marking.open} />}
      empty={
        headline ? (
          t('Шүүлтэд тохирох багц алга.')
        ) : (
          <EmptyNote icon={IconWallet}>{t('Тооцооны багц алга байна.')}</EmptyNote>
        )
      }
    >
      {creating ? <NewBatchDialog onClose={() => setCreating(false)} /> : null}
      <BatchStatusDialog dialog={marking} />
    </AdminListScreen>
  );
}
