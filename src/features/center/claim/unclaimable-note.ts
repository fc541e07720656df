import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus, isOrderInHand, orderStatusLook } from '@/domain/orders/status';

/** Why the buying point `uid` cannot claim the order, untranslated; null while it is open. */
export function unclaimableNote(
  order: Pick<PickupOrder, 'status' | 'claimedByCenterId'>,
  uid: string | null | undefined,
): string | null {
  if (hasOrderStatus(order, 'open')) return null;
  const held = isOrderInHand(order) || hasOrderStatus(order, 'completed');
  if (held && order.claimedByCenterId && order.claimedByCenterId !== uid) {
    return 'Энэ захиалгыг өөр цэг авсан байна.';
  }
  return orderStatusLook(order.status)?.label ?? order.status;
}
