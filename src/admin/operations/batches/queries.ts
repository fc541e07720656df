import { settlementBatchRecord } from '@/admin/shared/batch-record';
import { useLiveQuery } from '@/core/backend/live';

/** About a year of weekly batches, newest first. */
export function useSettlementBatches() {
  const { rows: batches, ...read } = useLiveQuery(settlementBatchRecord, {
    from: ['settlementBatches'],
    orderBy: ['weekOf', 'desc'],
    limit: 52,
  });
  return { batches, ...read };
}
