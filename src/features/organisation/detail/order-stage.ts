import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { hasSettlementStatus } from '@/domain/settlement/status';

/** Whether the order takes feedback. The other final statuses do not. */
export const isFinished = (order: PickupOrder): boolean =>
  hasOrderStatus(order, 'completed', 'expired', 'cancelled');

/** Whether the order's page names a buying point. */
export function showsClaimingCenter(order: PickupOrder): boolean {
  // A haul can reach these without anybody having claimed it.
  if (hasOrderStatus(order, 'pending_payment', 'refund_pending', 'refunded')) {
    return Boolean(order.claimedByCenterName);
  }
  return !hasOrderStatus(order, 'open', 'expired', 'cancelled');
}

/** The one thing that the organisation can do next, if any. */
export function nextStep(
  order: PickupOrder,
  settlement: { status: string } | null,
): 'cancel' | 'scan' | 'review' | null {
  if (hasOrderStatus(order, 'open', 'claimed')) return 'cancel';
  if (!settlement || !hasOrderStatus(order, 'awaiting_verification')) return null;
  if (hasSettlementStatus(settlement, 'pending')) return 'scan';
  return hasSettlementStatus(settlement, 'locked') ? 'review' : null;
}
