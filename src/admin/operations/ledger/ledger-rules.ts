import type { CsvColumns } from '@/admin/kit/format/csv';
import { fmtAbs } from '@/admin/kit/format/times';
import { isPlatformDebit, txnLabel } from '@/admin/shared/transaction-labels';
import { spaced } from '@/core/format/join';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import type { Transaction } from '@/domain/wallet/records';

const SOURCE_OF_TYPE = { payout: 'Платформ хэтэвч', adjustment: 'Админ залруулга' };

const isSale = ({ type }: Transaction) => type === 'order_credit' || type === 'dropoff_credit';

/** Where the money came from, in Mongolian. */
export function sourceOf(entry: Transaction): string {
  if (isSale(entry)) return entry.counterpartyName || 'Дахивар нөөцийн цэг';
  return lookup(SOURCE_OF_TYPE, entry.type) ?? 'Платформ';
}

/** What was kept of a sale, when the entry records it. */
export function feeOf(entry: Transaction): number | undefined {
  const { platformFeeMnt, bylFeeMnt } = entry;
  if (!isSale(entry) || (platformFeeMnt ?? bylFeeMnt) === undefined) return undefined;
  return (platformFeeMnt ?? 0) + (bylFeeMnt ?? 0);
}

/** The record behind an entry; empty when it names none. */
export const linkOf = ({ dedupeKey, relatedEntity = '', relatedId }: Transaction) =>
  dedupeKey || (relatedId ? `${relatedEntity} · ${relatedId}` : relatedEntity);

/** The names of wallets' owners, by uid. */
export type OwnerNames = ReadonlyMap<string, string>;

export const recipientOf = ({ walletUid }: Transaction, names: OwnerNames) =>
  names.get(walletUid) || walletUid.slice(0, 6) || '—';

/** One text, so that a search may run on from one value into the next. Names are not in it. */
export const ledgerSearchTexts = (entry: Transaction) => [
  spaced(
    txnLabel(entry.type),
    String(entry.amountMnt),
    String(Math.abs(entry.amountMnt)),
    entry.walletUid,
    entry.dedupeKey,
    entry.relatedEntity,
    entry.relatedId,
    entry.txId,
    entry.orderId,
    entry.payoutReportId,
    entry.reason,
  ),
];

export const ledgerCsv = (names: OwnerNames, t: Translate): CsvColumns<Transaction> => ({
  [t('Огноо')]: (entry) => fmtAbs(entry.createdAt),
  [t('Төрөл')]: (entry) => t(txnLabel(entry.type)),
  [t('Эх')]: (entry) => t(sourceOf(entry)),
  [t('Хүлээн авагч')]: (entry) => recipientOf(entry, names),
  [t('Дүн')]: (entry) => `${isPlatformDebit(entry) ? '-' : '+'}${Math.abs(entry.amountMnt)}`,
  [t('Шимтгэл')]: feeOf,
  [t('Холбоос')]: (entry) => linkOf(entry) || '—',
  [t('ХэтэвчUID')]: (entry) => entry.walletUid,
});

/** 0.045 as "4.5%". */
export const asPercent = (rate: number) => `${Number((rate * 100).toFixed(2))}%`;
