import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';

import type { PayoutReport, PayoutStatus } from './records';

export const PAYOUT_STATUS: Record<PayoutStatus, { label: string; tone: PillTone }> = {
  pending: { label: 'Боловсруулж буй', tone: 'amber' },
  paid: { label: 'Шилжүүлсэн', tone: 'green' },
  failed: { label: 'Амжилтгүй', tone: 'red' },
};

const INCLUDED_LABELS = {
  order_credit: 'Захиалгын төлбөр',
  haul_credit: 'Хог ачуулсны төлбөр',
  dropoff_credit: 'Дахивар тушаалт',
};

/** What a report calls a transaction that it pays out; not always what the wallet calls it. */
export const includedLabel = (type: string) => lookup(INCLUDED_LABELS, type) ?? 'Гүйлгээ';

/** The bank's reference, which means something only once the transfer is recorded. */
export function transferReference({ status, bankTransactionRef }: PayoutReport) {
  return status === 'paid' && bankTransactionRef ? bankTransactionRef : undefined;
}

/** Reports of one week keep their order. */
export function latestWeekFirst<Report extends { weekOf: string }>(reports: readonly Report[]) {
  return [...reports].sort((a, b) => Number(a.weekOf < b.weekOf) - Number(a.weekOf > b.weekOf));
}
