import { field, record, type RecordOf } from '@/core/backend/fields';

/** `settlementBatches/{batchId}`: one week's settlement report. It moves no money. */
export const settlementBatchRecord = record('batchId', {
  batchId: field.text(),
  /** The week's Monday, as "YYYY-MM-DD". */
  weekOf: field.text(),
  status: field.text(),
  totalGrossMnt: field.number(),
  totalCommissionMnt: field.maybeNumber(),
  centerCount: field.number(),
  loadCount: field.number(),
  producerCount: field.number(),
  createdAt: field.maybeDate(),
});
export type SettlementBatch = RecordOf<typeof settlementBatchRecord>;
