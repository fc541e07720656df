import { useMemo } from 'react';

import { combineReads, useLiveDoc, useLiveQuery } from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';
import { useUid, useUserProfile } from '@/core/identity/use-auth';
import { useMyPickupOrders } from '@/domain/orders/queries';

import { toHistoryRows } from './history';
import { toPendingPayments } from './pending-payments';
import {
  PRODUCER_FIELD,
  SETTLEMENT_COLLECTION,
  settlementRecord,
  type SettlementScope,
} from './records';

type Id = string | null | undefined;

/** One settlement of either kind. Without a scope or an id nothing is read. */
export function useSettlement(scope: SettlementScope | undefined, verifId: Id) {
  const { data: settlement, ...status } = useLiveDoc(settlementRecord, [
    scope && SETTLEMENT_COLLECTION[scope],
    verifId,
  ]);
  return { settlement, ...status };
}

/** An order's settlement. */
export function useVerification(verifId: Id) {
  const { settlement: verification, ...status } = useSettlement('verification', verifId);
  return { verification, ...status };
}

/** Runs the same query on both collections. When one fails, the other's rows still show. */
function useBothKinds(narrow: (scope: SettlementScope) => Omit<QuerySpec, 'from'>) {
  const specOf = (scope: SettlementScope) => ({
    from: [SETTLEMENT_COLLECTION[scope]],
    ...narrow(scope),
  });
  const pickups = useLiveQuery(settlementRecord, specOf('verification'));
  const walkIns = useLiveQuery(settlementRecord, specOf('dropoff'));
  return { pickups: pickups.rows, walkIns: walkIns.rows, ...combineReads(pickups, walkIns) };
}

/** The settlements that wait for the signed-in buying point's payment, newest first. */
export function useCenterPendingPayments() {
  const uid = useUid();
  const { pickups, walkIns, ...status } = useBothKinds(() => ({
    where: [
      ['centerId', '==', uid],
      ['status', '==', 'awaiting_center_payment'],
    ],
  }));
  const pending = useMemo(() => toPendingPayments(pickups, walkIns), [pickups, walkIns]);
  return { pending, ...status };
}

/** The account's settlements, newest first: all of them, or the newest `limit`. */
export function useMyHistory({ limit }: { limit?: number } = {}) {
  const uid = useUid();
  const { profile, ...account } = useUserProfile();
  const { orders } = useMyPickupOrders();
  const isCenter = profile?.type === 'center';
  // The profile says which side the account is on, so nothing is asked until it has loaded.
  const party = account.loading || account.error ? undefined : uid;

  const { pickups, walkIns, ...settlements } = useBothKinds((scope) => ({
    where: [[isCenter ? 'centerId' : PRODUCER_FIELD[scope], '==', party]],
    ...(limit !== undefined && { orderBy: ['createdAt', 'desc'], limit }),
  }));
  const rows = useMemo(
    () => toHistoryRows({ isCenter, pickups, walkIns, orders }, limit),
    [isCenter, pickups, walkIns, orders, limit],
  );

  return { rows, ...combineReads(settlements, account) };
}
