import type { PayoutWarning } from '@/admin/operations/payouts/records';
import { fmtMnt } from '@/core/format/numbers';
import { PAYOUT_BYL_FEE_RATE } from '@/domain/platform/constants';
import type * as calls from '@/domain/wallet/calls';
import { nextPayoutDay } from '@/domain/wallet/payout-day';
import type { BankAccount, PayoutReport } from '@/domain/wallet/records';

import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import type { Handlers } from '../engine/handlers';
import { newId } from '../engine/ids';
import { refuse } from '../engine/refusal';
import { setting } from '../engine/settings';
import { nameOf, notify, users } from '../engine/users';
import { addToTotals, bookMoney, transactionsOf, walletOf, wallets } from '../ledger';

export const payoutReports = collection<Stored<PayoutReport, 'reportId'>>('payoutReports');

/** Keyed by the account. */
export const payoutWarnings = collection<Stored<PayoutWarning, 'warningId'>>('payoutWarnings');

export const bankAccountsOf = (uid: string) =>
  collection<Stored<BankAccount>>(`users/${uid}/bankAccounts`);

/** The ids of the transactions up to a moment that no payout includes yet. */
function unreportedTransactionIds(uid: string, until: Date): string[] {
  const reported = new Set(
    payoutReports
      .where(({ userUid, status }) => userUid === uid && status !== 'failed')
      .flatMap(({ transactionIds }) => transactionIds),
  );
  return transactionsOf(uid)
    .where((row) => !row.payoutReportId && Number(row.createdAt) <= Number(until))
    .map(({ id }) => id)
    .filter((id) => !reported.has(id));
}

/** Takes an amount out of the wallet into a report that waits for its bank transfer. */
export function openPayout(uid: string, amountMnt: number, at = now(), reportId = newId()) {
  const user = users.require(uid);
  const { bankName, accountNumber, accountHolderName, ibanNumber } =
    bankAccountsOf(uid).find({ isPrimary: true }) ??
    refuse('failed-precondition', 'Эхлээд банкны дансаа нэмнэ үү.');
  const bylFeeMnt = Math.round(amountMnt * PAYOUT_BYL_FEE_RATE);

  const report = payoutReports.set(reportId, {
    userUid: uid,
    userName: nameOf(user),
    userType: user.type ?? '',
    weekOf: nextPayoutDay(at).day.toISOString().slice(0, 10),
    amountMnt,
    bylFeeMnt,
    netAmountMnt: amountMnt - bylFeeMnt,
    bankName,
    accountNumber,
    accountHolderName,
    ibanNumber,
    status: 'pending',
    transactionIds: unreportedTransactionIds(uid, at),
    generatedAt: at,
  });
  bookMoney(uid, { type: 'payout', amountMnt, payoutReportId: reportId, createdAt: at });
  wallets.update(uid, { pendingPayoutReportId: reportId, pendingPayoutAmountMnt: amountMnt });
  payoutWarnings.delete(uid);
  return report;
}

/** Ends a pending payout, after which its wallet can ask for another. */
function closePayout(reportId: string, outcome: Partial<PayoutReport>) {
  const { status, userUid } = payoutReports.require(reportId, 'Тайлан олдсонгүй.');
  if (status !== 'pending') refuse('failed-precondition', 'Энэ төлбөр бүртгэгдсэн байна.');
  wallets.update(userUid, { pendingPayoutReportId: undefined, pendingPayoutAmountMnt: 0 });
  return payoutReports.update(reportId, outcome);
}

/** Records the bank transfer. The wallet was debited when the payout was opened. */
export function completePayout(reportId: string, bankTransactionRef?: string, paidAt = now()) {
  const report = closePayout(reportId, { status: 'paid', bankTransactionRef, paidAt });
  addToTotals(report.userUid, { lifetimePaidOutMnt: report.amountMnt });
  return report;
}

/** Returns the amount to the wallet. */
export function failPayout(reportId: string, reason: string, createdAt = now()) {
  const report = closePayout(reportId, { status: 'failed' });
  const { userUid, amountMnt } = report;
  bookMoney(userUid, {
    type: 'adjustment',
    amountMnt,
    reason,
    payoutReportId: reportId,
    createdAt,
  });
  return report;
}

export const walletFunctions: Handlers<typeof calls> = {
  requestPayout(_, caller) {
    const { uid, type } = caller.require('regular', 'org', 'center');
    const { balanceMnt, pendingPayoutReportId } = walletOf(uid);
    const leastMnt = type === 'regular' ? setting('regularUserPayoutThresholdMnt') : 0;

    if (pendingPayoutReportId) refuse('failed-precondition', 'Өмнөх шилжүүлэг дуусаагүй байна.');
    if (balanceMnt <= 0) refuse('failed-precondition', 'Татах үлдэгдэл алга.');
    if (balanceMnt < leastMnt) {
      refuse('failed-precondition', `Татах доод дүн ${fmtMnt(leastMnt)}.`);
    }

    const { id: reportId } = openPayout(uid, balanceMnt);
    notify(uid, 'payout_report_generated', { reportId, amountMnt: balanceMnt });
    return { reportId };
  },
};
