import { fmtMnt, MINUS } from '@/core/format/numbers';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';
import type { Transaction } from '@/domain/wallet/records';

const ADMIN_TXN_LABEL = {
  order_credit: 'Захиалга',
  dropoff_credit: 'Ачилт',
  payout: 'Төлбөр',
  commission: 'Шимтгэл',
  adjustment: 'Залруулга',
};

const ADMIN_TXN_TONE: Record<keyof typeof ADMIN_TXN_LABEL, PillTone> = {
  order_credit: 'green',
  dropoff_credit: 'blue',
  payout: 'neutral',
  commission: 'coral',
  adjustment: 'amber',
};

/** In Mongolian; the raw key for a type without a label. */
export const txnLabel = (type: string) => lookup(ADMIN_TXN_LABEL, type) ?? type;

export const txnTone = (type: string) => lookup(ADMIN_TXN_TONE, type) ?? 'neutral';

type Movement = Pick<Transaction, 'type' | 'amountMnt'>;

/** Seen from the platform's side: a commission, which a member's wallet shows as a debit, is income. */
export const isPlatformDebit = ({ type, amountMnt }: Movement) =>
  type === 'payout' || (type === 'adjustment' && amountMnt < 0);

/** "+₮ 12,500" or "−₮ 3,000" */
export const signedTxnAmount = (entry: Movement) =>
  `${isPlatformDebit(entry) ? MINUS : '+'}${fmtMnt(Math.abs(entry.amountMnt))}`;
