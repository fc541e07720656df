import { completeCheckout } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';
import { createProductOrder, devSimulateBylProductPayment } from './calls';
import type { CartItem } from './cart-store';
import type { DeliveryAddress, Fulfillment } from './records';

export interface DeliveryOptions {
  fulfillment: Fulfillment;
  deliveryAddress?: DeliveryAddress;
}

/** Creates an order and sees its payment through. An order that comes back unpaid stays pending. */
export async function placeProductOrder(
  items: CartItem[],
  pointsToRedeem: number,
  delivery?: DeliveryOptions,
) {
  const response = await createProductOrder({
    items,
    ...(pointsToRedeem !== 0 && { pointsToRedeem }),
    ...(delivery && {
      fulfillment: delivery.fulfillment,
      deliveryAddress: delivery.deliveryAddress ?? null,
    }),
    returnUrl: paymentReturnLink(),
  });
  const { orderId } = response;
  const paid = await completeCheckout({
    kind: 'order',
    id: orderId,
    response,
    simulate: () => devSimulateBylProductPayment({ orderId }),
  });
  return { ...response, paid };
}
