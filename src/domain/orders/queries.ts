import { useMemo } from 'react';

import { combineReads, isAnswered, useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { useUid } from '@/core/identity/use-auth';
import { useOriginLocation } from '@/domain/addresses/use-origin-location';

import { nearestOrders } from './distance';
import { isHaul } from './haul';
import { orderFeedbackRecord, pickupOrderRecord, type PickupOrder } from './records';
import { CANCELLED_STATUSES, hasOrderStatus, isOrderInHand, type OrderStatus } from './status';

const ORDERS = ['pickupOrders'];

const CLAIMED_HISTORY: readonly OrderStatus[] = [
  'claimed',
  'awaiting_verification',
  'completed',
  ...CANCELLED_STATUSES,
];

export function useOrder(orderId: string | null | undefined) {
  const { data: order, ...status } = useLiveDoc(pickupOrderRecord, [...ORDERS, orderId]);
  return { order, ...status };
}

export function useOrderFeedback(orderId: string | null | undefined) {
  const { data: feedback, ...status } = useLiveDoc(orderFeedbackRecord, ['orderFeedback', orderId]);
  return { feedback, ...status };
}

/** The account's own orders of every kind, newest first. */
export function useMyPickupOrders() {
  const { rows: orders, ...status } = useLiveQuery(pickupOrderRecord, {
    from: ORDERS,
    where: [['requesterId', '==', useUid()]],
    orderBy: ['createdAt', 'desc'],
  });
  return { orders, ...status };
}

/** The account's hauls, newest first. Sorted here, since an ordered query would drop undated ones. */
export function useMyHaulOrders() {
  const { rows, ...status } = useLiveQuery(pickupOrderRecord, {
    from: ORDERS,
    where: [['requesterId', '==', useUid()]],
  });
  const orders = useMemo(() => rows.filter(isHaul).sort(lastCreatedFirst), [rows]);
  return { orders, ...status };
}

function useCenterOrders(keep: (order: PickupOrder) => boolean) {
  const { rows, ...status } = useLiveQuery(pickupOrderRecord, {
    from: ORDERS,
    where: [['claimedByCenterId', '==', useUid()]],
  });
  const orders = useMemo(() => rows.filter(keep), [rows, keep]);
  return { orders, ...status };
}

const isClaimed = (order: PickupOrder) => hasOrderStatus(order, 'claimed');

/** The buying point's orders that wait to be collected. */
export const useCenterClaimedOrders = () => useCenterOrders(isClaimed);

const isCollected = (order: PickupOrder) =>
  hasOrderStatus(
    order,
    'awaiting_verification',
    'completed',
    'cancelled_by_payment_failure',
    'cancelled_by_dispute',
    'cancelled_by_center',
  );

/** The orders that the buying point has been to. */
export const useCenterCollectedOrders = () => useCenterOrders(isCollected);

/** The buying point's work in hand: orders to collect and orders being settled. */
export function useMyCenterJobs() {
  const { orders: jobs, ...status } = useCenterOrders(isOrderInHand);
  return { jobs, ...status };
}

/** Everything the buying point has claimed, finished orders included, latest claim first. */
export function useMyClaimedOrders() {
  const { rows: orders, ...status } = useLiveQuery(
    pickupOrderRecord,
    {
      from: ORDERS,
      where: [
        ['claimedByCenterId', '==', useUid()],
        ['status', 'in', CLAIMED_HISTORY],
      ],
      orderBy: ['claimedAt', 'desc'],
    },
    { keepOnError: true },
  );
  return { orders, ...status };
}

/**
 * Every open order that has a place, nearest first; none until it is known from where. A new origin
 * re-sorts without a new read.
 */
export function useNearbyOrders() {
  const { origin, read } = useOriginLocation();
  const { lat, lng } = origin;
  const placed = isAnswered(read);
  const { rows, ...status } = useLiveQuery(
    pickupOrderRecord,
    { from: ORDERS, where: [['status', '==', 'open']] },
    { keepOnError: true },
  );
  const orders = useMemo(
    () => (placed ? nearestOrders(rows, { lat, lng }) : []),
    [rows, placed, lat, lng],
  );
  return { origin, orders, ...combineReads(read, status) };
}
