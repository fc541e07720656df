import type { PickupOrder } from './records';
import { hasOrderStatus } from './status';

type Refundable = Pick<PickupOrder, 'status' | 'refundState' | 'paidAt' | 'feeMnt'>;

export const isRefundPending = (order: Refundable): boolean =>
  hasOrderStatus(order, 'refund_pending') || order.refundState === 'requested';

export const isRefunded = (order: Refundable): boolean =>
  hasOrderStatus(order, 'refunded') || order.refundState === 'refunded';

/** A fee can be asked back once, for a paid haul that nobody is carrying out. */
export function canRequestRefund(order: Refundable): boolean {
  const paid = order.paidAt !== undefined && (order.feeMnt ?? 0) > 0;
  const unserved = hasOrderStatus(order, 'open', 'expired', 'cancelled_by_center');
  return paid && unserved && !isRefundPending(order) && !isRefunded(order);
}
