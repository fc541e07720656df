/*
 * Lets staff mark a paid shop order as fulfilled.
 */
import type * as calls from '@/admin/operations/shop-orders/calls';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { productOrders } from '../shop';
import { staffFunction } from './staff-function';

export const shopOrderFunctions: Handlers<typeof calls> = {
  adminFulfillProductOrder: staffFunction(({ orderId }) => {
    // Also stops a repeat: after the first call the status is `fulfilled`, no longer `paid`.
    if (productOrders.require(orderId, 'Захиалга олдсонгүй.').status !== 'paid')
      refuse('failed-precondition', 'Зөвхөн төлсөн захиалгыг биелүүлнэ.');
    productOrders.update(orderId, { status: 'fulfilled' });
  }),
};
