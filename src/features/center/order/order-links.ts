import { href } from '@/core/outside-text';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { pickupIntakeHref, pickupQrHref } from '@/domain/settlement/links';

/** Where an order's settlement continues: its QR screen if one is under way, else the intake. */
export function settlementHref(
  order: Pick<PickupOrder, 'orderId' | 'status' | 'verificationId'>,
): string {
  const { orderId, verificationId } = order;
  return verificationId && hasOrderStatus(order, 'awaiting_verification')
    ? pickupQrHref(orderId, verificationId)
    : pickupIntakeHref(orderId);
}

/** Where an open order is looked over and claimed. */
export const claimHref = (orderId: string): string =>
  href('/ctr/discover/claim/[orderId]', { orderId });
