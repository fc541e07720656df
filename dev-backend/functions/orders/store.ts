import type { OrderFeedback, PickupOrder } from '@/domain/orders/records';
import type { OrderStatus } from '@/domain/orders/status';

import { collection, type Row, type Stored } from '../../engine/collection';
import type { Caller } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';

type Defaulted = 'wastePhotoUrls' | 'hasOpenIssue' | 'issueReports';

export type StoredOrder = Stored<PickupOrder, 'orderId' | 'status' | Defaulted> &
  Partial<Pick<PickupOrder, Defaulted>> & {
    status: OrderStatus;
    geohash: string;
    /** Buying points that gave the order back, and so may not take it again. */
    releasedByCenterIds?: string[];
    /** The checkout of a haul's fee. */
    checkoutId?: string;
    refundReason?: string;
    /** What the status returns to if the refund request is declined. */
    statusBeforeRefund?: OrderStatus;
    /** What staff noted when they refunded the fee. */
    refundNote?: string;
  };

export type Order = Row<StoredOrder>;

export const pickupOrders = collection<StoredOrder>('pickupOrders');

export const orderFeedback = collection<Stored<OrderFeedback, 'orderId'> & { createdAt: Date }>(
  'orderFeedback',
);

export const requireOrder = (orderId: string | undefined): Order =>
  pickupOrders.require(orderId, 'Захиалга олдсонгүй.');

/** An order that the caller asked for. */
export function requireOwnOrder(orderId: string, caller: Caller): Order {
  const { uid } = caller.require('regular', 'org');
  const order = requireOrder(orderId);
  if (order.requesterId !== uid) refuse('permission-denied', 'Энэ захиалга таных биш байна.');
  return order;
}

/** An order that the calling buying point has claimed. */
export function requireClaimedOrder(orderId: string, caller: Caller): Order {
  const { uid } = caller.require('center');
  const order = requireOrder(orderId);
  if (order.claimedByCenterId !== uid)
    refuse('permission-denied', 'Энэ захиалгыг танай цэг аваагүй байна.');
  return order;
}

/** Refuses unless the order or settlement is in one of these statuses. */
export function requireStatus<Status extends string>(
  record: { status: Status },
  statuses: NoInfer<Status>[],
  message: string,
): void {
  if (!statuses.includes(record.status)) refuse('failed-precondition', message);
}
