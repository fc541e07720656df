import { field, record, type RecordOf } from '@/core/backend/fields';

/** A payout report as the log shows it: with any status, and with its net amount only if it has one. */
export const loggedPayoutRecord = record('reportId', {
  reportId: field.text(),
  userName: field.text(),
  status: field.text(),
  weekOf: field.text(),
  amountMnt: field.number(),
  netAmountMnt: field.maybeNumber(),
});
export type LoggedPayout = RecordOf<typeof loggedPayoutRecord>;
