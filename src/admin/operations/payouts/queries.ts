/*
 * Reads payout reports, live for the screen and once for the CSV export, and the bank account
 * warnings. Both report reads share one query and one sorting rule, so that an export follows the
 * order of the list.
 */
import { useMemo } from 'react';

import { useLiveQuery } from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';
import { fetchInTime } from '@/core/backend/read-once';
import type { PayoutStatus } from '@/domain/wallet/records';

import { inPayingOrder } from './payout-rules';
import { payoutRecord, payoutWarningRecord } from './records';

const payoutsOf = (status: PayoutStatus): QuerySpec => ({
  from: ['payoutReports'],
  where: [['status', '==', status]],
});

/** Every payout report of one status. */
export function usePayouts(status: PayoutStatus) {
  // The sorted list stays the same array until `rows` changes.
  const { rows, ...read } = useLiveQuery(payoutRecord, payoutsOf(status));
  return { payouts: useMemo(() => inPayingOrder(rows), [rows]), ...read };
}

export const fetchPayouts = async (status: PayoutStatus) =>
  inPayingOrder(await fetchInTime(payoutRecord, payoutsOf(status)));

export const usePayoutWarnings = () =>
  useLiveQuery(payoutWarningRecord, { from: ['payoutWarnings'] });
