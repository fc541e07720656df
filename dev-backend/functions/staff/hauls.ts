/*
 * Settles refunds of haul orders: staff either refund the order, which ends it, or decline the
 * request, which puts it back where it was. `offersRefund` and `offersDecline` come from the admin
 * console's own rules, so both sides judge an order alike.
 */
import type * as calls from '@/admin/operations/hauls/calls';
import { offersDecline, offersRefund } from '@/admin/operations/hauls/haul-rules';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify } from '../../engine/users';
import { NO_ROUTE } from '../orders/lifecycle';
import { pickupOrders, requireOrder } from '../orders/store';
import { staffFunction } from './staff-function';

export const haulRefundFunctions: Handlers<typeof calls> = {
  adminRefundHaulOrder: staffFunction(({ orderId, note }) => {
    const haul = requireOrder(orderId);
    if (haul.orderKind !== 'haul' || !offersRefund(haul))
      refuse('failed-precondition', 'Энэ захиалгын төлбөрийг буцаах боломжгүй байна.');

    // `NO_ROUTE` is spread first, so the fields below win over it.
    pickupOrders.update(orderId, {
      ...NO_ROUTE,
      status: 'refunded',
      statusBeforeRefund: undefined,
      refundState: 'refunded',
      refundNote: note,
    });
    notify(haul.requesterId, 'haul_order_refunded', { orderId, feeMnt: haul.feeMnt });
    // `haul` was read before the update and still tells who had claimed the order.
    if (haul.status === 'claimed' && haul.claimedByCenterId) {
      notify(haul.claimedByCenterId, 'order_cancelled', { orderId });
    }
  }),

  adminDeclineHaulRefund: staffFunction(({ orderId, reason }) => {
    if (!reason?.trim()) refuse('invalid-argument', 'Татгалзсан шалтгаанаа бичнэ үү.');
    const haul = requireOrder(orderId);
    if (!offersDecline(haul))
      refuse('failed-precondition', 'Энэ захиалгад буцаалтын хүсэлт алга байна.');

    // An order that was 'expired' before the request becomes 'expired' again. Clearing
    // `refundState` withdraws the request, so a second decline is refused.
    pickupOrders.update(orderId, {
      status: haul.statusBeforeRefund ?? haul.status,
      statusBeforeRefund: undefined,
      refundState: undefined,
      refundDeclineReason: reason,
    });
    notify(haul.requesterId, 'haul_refund_declined', { orderId, reason });
  }),
};
