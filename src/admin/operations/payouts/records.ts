import { field, record, type RecordOf } from '@/core/backend/fields';
import { payoutReportFields } from '@/domain/wallet/records';

/** A payout report as staff export it: an amount that is missing must not turn into 0. */
export const payoutRecord = record('reportId', {
  ...payoutReportFields,
  amountMnt: field.maybeNumber(),
  bylFeeMnt: field.maybeNumber(),
  netAmountMnt: field.maybeNumber(),
});
export type Payout = RecordOf<typeof payoutRecord>;

/** `payoutWarnings/{warningId}`: an account that met the threshold but has no bank account. */
export const payoutWarningRecord = record('warningId', {
  warningId: field.text(),
  userName: field.text(),
  balanceMnt: field.number(),
});
export type PayoutWarning = RecordOf<typeof payoutWarningRecord>;
