import { useMemo } from 'react';

import { useLiveQuery } from '@/core/backend/live';
import type { PayoutStatus } from '@/domain/wallet/records';

import { inPayingOrder } from './payout-rules';
import { payoutRecord, payoutWarningRecord } from './records';

/** Every payout report of one status. */
export function usePayouts(status: PayoutStatus) {
  const { rows, ...read } = useLiveQuery(payoutRecord, {
    from: ['payoutReports'],
    where: [['status', '==', status]],
  });
  return { payouts: useMemo(() => inPayingOrder(rows), [rows]), ...read };
}

export const usePayoutWarnings = () =>
  useLiveQuery(payoutWarningRecord, { from: ['payoutWarnings'] });
