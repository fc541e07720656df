import { lookup } from '@/core/lookup';

import type { Transaction } from './records';

interface TransactionKind {
  label: string;
  status?: string;
}

const TRANSACTION_KINDS: Record<string, TransactionKind> = {
  order_credit: { label: 'Захиалгын төлбөр', status: 'Орсон' },
  dropoff_credit: { label: 'Дахивар тушаалт', status: 'Орсон' },
  payout: { label: 'Банкны шилжүүлэг', status: 'Татсан' },
  commission: { label: 'Шимтгэл' },
  adjustment: { label: 'Тохируулга', status: 'Тохируулсан' },
};

const POINTS_TYPE_LABEL = {
  earn_sale: 'Дахивар зарсан',
  earn_haul: 'Хог ачуулсан',
  earn_purchase: 'Худалдан авалтын урамшуулал',
  earn_course: 'Сургалтын урамшуулал',
  earn_subscription: 'Багцын урамшуулал',
  spend_marketplace: 'Бараа худалдан авалт',
  spend_course: 'Сургалт',
  refund: 'Буцаалт',
  admin_adjust: 'Админ тохиргоо',
};

export type PointsEntryType = keyof typeof POINTS_TYPE_LABEL;

export const pointsTypeLabel = (type: string) => lookup(POINTS_TYPE_LABEL, type) ?? 'Оноо';

/** The wallet list's label and status word for a transaction type. */
export const transactionKind = (type: string): TransactionKind =>
  lookup(TRANSACTION_KINDS, type) ?? { label: 'Гүйлгээ' };

/** Whether a transaction takes money out. Only an adjustment says so by its sign. */
export function isDebit({ type, amountMnt }: Pick<Transaction, 'type' | 'amountMnt'>): boolean {
  return type === 'payout' || type === 'commission' || (type === 'adjustment' && amountMnt < 0);
}

/** What a transaction refers to, as a text that is never translated; may be empty. */
export function transactionReference({ type, orderId, payoutReportId, reason }: Transaction) {
  if (orderId) return `Захиалга #${orderId.slice(0, 6)}`;
  if (type === 'payout' && payoutReportId) return `Тайлан #${payoutReportId.slice(0, 6)}`;
  return reason ?? '';
}
