import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** `wallets/{uid}` */
export const walletRecord = record('uid', {
  uid: field.text(),
  balanceMnt: field.number(),
  lifetimeEarnedMnt: field.number(),
  /** What a buying point has paid to sellers. */
  lifetimePaidMnt: field.number(),
  /** What has been transferred to the account's bank. */
  lifetimePaidOutMnt: field.number(),
  pendingPayoutAmountMnt: field.number(),
  pendingPayoutReportId: field.maybeText(),
  updatedAt: field.maybeDate(),
  pointsBalance: field.number(),
  lifetimePointsEarned: field.number(),
  lifetimePointsSpent: field.number(),
  handinCount: field.number(),
  handinCashTotalMnt: field.number(),
});
export type Wallet = RecordOf<typeof walletRecord>;

/** What an account has before anything was booked. */
export const EMPTY_WALLET = walletRecord.read('', {});

/** `wallets/{uid}/transactions/{txId}`. The direction follows from `type`, not from the sign. */
export const transactionRecord = record('txId', {
  txId: field.text(),
  /** An id is unique only within its wallet. */
  documentPath: field.text(),
  type: field.text(),
  amountMnt: field.number(),
  createdAt: field.maybeDate(),
  orderId: field.maybeText(),
  payoutReportId: field.maybeText(),
  reason: field.maybeText(),
  walletUid: field.text(),
  relatedEntity: field.maybeText(),
  relatedId: field.maybeText(),
  dedupeKey: field.maybeText(),
  counterpartyName: field.maybeText(),
  platformFeeMnt: field.maybeNumber(),
  bylFeeMnt: field.maybeNumber(),
});
export type Transaction = RecordOf<typeof transactionRecord>;

/** `wallets/{uid}/pointsLedger/{entryId}` */
export const pointsEntryRecord = record('entryId', {
  entryId: field.text(),
  type: field.text(),
  /** Positive when earned, negative when spent. */
  points: field.number(),
  reason: field.maybeText(),
  createdAt: field.maybeDate(),
});
export type PointsEntry = RecordOf<typeof pointsEntryRecord>;

const bankDetails = {
  bankName: field.text(),
  accountNumber: field.text(),
  accountHolderName: field.text(),
  ibanNumber: field.maybeText(),
};

/** `users/{uid}/bankAccounts/{bankAccountId}`. A list that is not empty has exactly one primary. */
export const bankAccountRecord = record('bankAccountId', {
  bankAccountId: field.text(),
  ...bankDetails,
  isPrimary: field.flag(),
  createdAt: field.maybeDate(),
});
export type BankAccount = RecordOf<typeof bankAccountRecord>;

export const payoutReportFields = {
  reportId: field.text(),
  userUid: field.text(),
  userName: field.text(),
  userType: field.text(),
  /** The Monday of the payout week, as "YYYY-MM-DD". */
  weekOf: field.text(),
  amountMnt: field.number(),
  bylFeeMnt: field.number(),
  netAmountMnt: field.number(),
  ...bankDetails,
  /** Absent when the stored one is none of these. */
  status: field.maybeOneOf(['pending', 'paid', 'failed']),
  bankTransactionRef: field.maybeText(),
  transactionIds: field.list(v.string()),
  generatedAt: field.maybeDate(),
  paidAt: field.maybeDate(),
};

/** `payoutReports/{reportId}`. It holds its own copy of the receiving account. */
export const payoutReportRecord = record('reportId', payoutReportFields);
export type PayoutReport = RecordOf<typeof payoutReportRecord>;
export type PayoutStatus = NonNullable<PayoutReport['status']>;
