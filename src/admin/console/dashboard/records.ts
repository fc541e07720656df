import { field, record, type RecordOf } from '@/core/backend/fields';

/** The running totals in `public/landingStats`, which only the dashboard reads. */
export const collectedTotalsRecord = record('id', {
  id: field.text(),
  totalKg: field.number(),
  totalPaidMnt: field.number(),
});
export type CollectedTotals = RecordOf<typeof collectedTotalsRecord>;
