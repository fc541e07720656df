import { useState } from 'react';

import { commissionRecord, newestCommissions } from '@/admin/shared/commissions';
import { newestTransactions } from '@/admin/shared/transactions';
import { useLiveQuery } from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';
import { fetchInTime } from '@/core/backend/read-once';
import { useFetchedRows } from '@/core/backend/use-fetched';
import { dayKey, startOfWeek } from '@/core/format/calendar';
import { sumBy } from '@/core/format/numbers';
import { payoutReportRecord, transactionRecord } from '@/domain/wallet/records';

import { createdWithin, type DayRange } from './day-range';

const LIVE_LIMIT = 100;
const RANGE_LIMIT = 1000;
const COMMISSIONS_LIMIT = 500;

const entriesOf = (range: DayRange | null): QuerySpec =>
  range
    ? { ...newestTransactions(RANGE_LIMIT), where: createdWithin(range) }
    : newestTransactions(LIVE_LIMIT);

export const fetchLedger = (range: DayRange | null) =>
  fetchInTime(transactionRecord, entriesOf(range));

/** The newest transactions of all wallets: followed live, or read once for a range of days. */
export function useLedger(range: DayRange | null) {
  const live = useLiveQuery(transactionRecord, range ? null : entriesOf(null));
  const ranged = useFetchedRows(transactionRecord, range && entriesOf(range));
  return range ? ranged : live;
}

/** What the platform and the payment provider kept of the newest payments. */
export function useCommissionTotals() {
  const { rows, ...read } = useFetchedRows(commissionRecord, newestCommissions(COMMISSIONS_LIMIT));
  return {
    platformMnt: sumBy(rows, ({ platformFee }) => Math.abs(platformFee)),
    providerMnt: sumBy(rows, ({ bylFee }) => Math.abs(bylFee)),
    ...read,
  };
}

/** What households have been sent of this week's payouts. */
export function usePaidToHouseholds() {
  const [weekOf] = useState(() => dayKey(startOfWeek(Date.now())));
  const { rows, ...read } = useFetchedRows(payoutReportRecord, {
    from: ['payoutReports'],
    where: [['weekOf', '==', weekOf]],
  });
  const paid = rows.filter(({ userType, status }) => userType === 'regular' && status === 'paid');
  return { paidMnt: sumBy(paid, ({ netAmountMnt }) => Math.abs(netAmountMnt)), ...read };
}
