import { fmtMnt } from '@/core/format/numbers';
import { lookup } from '@/core/lookup';
import { PRODUCER_TYPE_LABEL } from '@/domain/orders/requester';
import { bankLabel } from '@/domain/platform/banks';
import { latestWeekFirst } from '@/domain/wallet/payout-reports';
import type { PayoutStatus } from '@/domain/wallet/records';

import type { Payout, PayoutWarning } from './records';

export const PAYOUT_TABS: readonly { value: PayoutStatus; label: string }[] = [
  { value: 'pending', label: 'Хүлээгдэж буй' },
  { value: 'paid', label: 'Төлбөртэй' },
  { value: 'failed', label: 'Амжилтгүй' },
];

const WARNINGS_NAMED = 6;

export const payeeTypeLabel = (userType: string) =>
  lookup(PRODUCER_TYPE_LABEL, userType) ?? userType;

export const grossMnt = ({ amountMnt = 0 }: Payout) => amountMnt;

export const netMnt = ({ netAmountMnt = 0 }: Payout) => netAmountMnt;

const amountTexts = (amount: number | undefined) =>
  amount === undefined ? [] : [String(amount), fmtMnt(amount)];

export const payoutSearchTexts = (payout: Payout) => [
  payout.userName,
  payeeTypeLabel(payout.userType),
  payout.weekOf,
  payout.bankName,
  bankLabel(payout.bankName),
  payout.accountNumber,
  payout.accountHolderName,
  payout.bankTransactionRef,
  ...amountTexts(payout.amountMnt),
  ...amountTexts(payout.netAmountMnt),
];

/** The latest week first, and within a week the largest amount. */
export const inPayingOrder = (payouts: readonly Payout[]) =>
  latestWeekFirst([...payouts].sort((a, b) => grossMnt(b) - grossMnt(a)));

/** "Бат (₮ 12,000), Сараа (₮ 30,000)", with an ellipsis where the list is cut. */
export function warnedAccounts(warnings: readonly PayoutWarning[]): string {
  const named = warnings
    .slice(0, WARNINGS_NAMED)
    .map(({ userName, balanceMnt }) => `${userName} (${fmtMnt(balanceMnt)})`);
  return named.join(', ') + (warnings.length > WARNINGS_NAMED ? '…' : '');
}
