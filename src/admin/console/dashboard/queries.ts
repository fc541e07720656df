import { useState } from 'react';

import { commissionRecord, newestCommissions } from '@/admin/shared/commissions';
import { newestTransactions } from '@/admin/shared/transactions';
import { useLiveQuery } from '@/core/backend/live';
import { fetchCount, fetchDoc, fetchRows } from '@/core/backend/read-once';
import { useFetched } from '@/core/backend/use-fetched';
import { startOfDay } from '@/core/format/calendar';
import { sumBy } from '@/core/format/numbers';
import { payoutReportRecord, transactionRecord } from '@/domain/wallet/records';

import { collectedTotalsRecord } from './records';

const MONEY_FLOW_LIMIT = 200;

/** How many rows each of the two live lists shows. */
export const RECENT_ROWS = 6;

const countWhere = (collection: string, field: string, value: string) =>
  fetchCount({ from: [collection], where: [[field, '==', value]] });

async function fetchQueueCounts() {
  const [kyc, disputes, payouts, txnsToday] = await Promise.all([
    countWhere('users', 'kycStatus', 'submitted'),
    countWhere('disputes', 'status', 'open'),
    countWhere('payoutReports', 'status', 'pending'),
    fetchCount({
      from: { group: 'transactions' },
      where: [['createdAt', '>=', startOfDay(Date.now())]],
    }),
  ]);
  return { kyc, disputes, payouts, txnsToday };
}
export type QueueCounts = Awaited<ReturnType<typeof fetchQueueCounts>>;

async function fetchUserCounts() {
  const [regular, org, center, child, collector, suspended, kycRejected] = await Promise.all([
    countWhere('users', 'type', 'regular'),
    countWhere('users', 'type', 'org'),
    countWhere('users', 'type', 'center'),
    countWhere('users', 'type', 'child'),
    countWhere('users', 'type', 'collector'),
    countWhere('users', 'status', 'suspended'),
    countWhere('users', 'kycStatus', 'rejected'),
  ]);
  return { regular, org, center, child, collector, suspended, kycRejected };
}
export type UserCounts = Awaited<ReturnType<typeof fetchUserCounts>>;

async function fetchCollectedTotals() {
  const path = ['public', 'landingStats'];
  const totals = await fetchDoc(collectedTotalsRecord, path, { confirmed: true });
  return totals ?? collectedTotalsRecord.read('', {});
}

async function fetchMoneyFlow() {
  const [commissions, payouts] = await Promise.all([
    fetchRows(commissionRecord, newestCommissions(MONEY_FLOW_LIMIT)),
    fetchRows(payoutReportRecord, {
      from: ['payoutReports'],
      where: [['status', '==', 'paid']],
      limit: MONEY_FLOW_LIMIT,
    }),
  ]);
  return {
    inboundMnt: sumBy(commissions, ({ platformFee }) => Math.abs(platformFee)),
    outboundMnt: sumBy(payouts, ({ netAmountMnt }) => Math.abs(netAmountMnt)),
  };
}
export type MoneyFlow = Awaited<ReturnType<typeof fetchMoneyFlow>>;

/** The dashboard's four groups of figures. Each loads and fails as one, apart from the others. */
export function useDashboardFigures() {
  const [readAt, setReadAt] = useState(() => new Date());
  const groups = {
    queues: useFetched('queues', fetchQueueCounts),
    users: useFetched('users', fetchUserCounts),
    collected: useFetched('collected', fetchCollectedTotals),
    moneyFlow: useFetched('moneyFlow', fetchMoneyFlow),
  };
  function refresh() {
    setReadAt(new Date());
    Object.values(groups).forEach((group) => group.refresh());
  }
  return { ...groups, readAt, refresh };
}

export const useRecentTransactions = () =>
  useLiveQuery(transactionRecord, newestTransactions(RECENT_ROWS));
