import { field, record, type RecordOf } from '@/core/backend/fields';
import type { QuerySpec } from '@/core/backend/query-spec';

/** `commissions/{commissionId}`: what the platform and the payment provider kept of one payment. */
export const commissionRecord = record('commissionId', {
  commissionId: field.text(),
  platformFee: field.number(),
  bylFee: field.number(),
  createdAt: field.maybeDate(),
});
export type Commission = RecordOf<typeof commissionRecord>;

export const newestCommissions = (limit: number): QuerySpec => ({
  from: ['commissions'],
  orderBy: ['createdAt', 'desc'],
  limit,
});
