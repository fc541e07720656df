import { field, record, type RecordOf } from '@/core/backend/fields';

/** `centerCharges/{chargeId}`: what a buying point pays for one settlement. */
export const centerChargeRecord = record('chargeId', {
  chargeId: field.text(),
  /** "completed" once it is paid. */
  status: field.text(),
  amountMnt: field.number(),
  completedAt: field.maybeDate(),
});
export type CenterCharge = RecordOf<typeof centerChargeRecord>;

/** `ratings/{ratingId}`: one side's score, 1 to 5, for the other side of a settlement. */
export const ratingRecord = record('ratingId', {
  ratingId: field.text(),
  score: field.maybeNumber(),
});
export type Rating = RecordOf<typeof ratingRecord>;
