import { isConfirmed, type Checkout, type Sale } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';
import {
  cancelProductOrder,
  createProductOrder,
  devSimulateBylProductPayment,
  type ProductCheckout,
} from './calls';

export const PRODUCT_SALE: Sale = {
  records: 'productOrders',
  isPaid: isConfirmed('order'),
  cancel: (orderId) => cancelProductOrder({ orderId }),
  simulate: ({ id }) => devSimulateBylProductPayment({ orderId: id }),
};

/** Creates an order, which waits for its payment unless nothing is due. */
export async function placeProductOrder({
  pointsToRedeem,
  ...order
}: Omit<ProductCheckout, 'returnUrl'>): Promise<Checkout> {
  const { orderId, ...checkout } = await createProductOrder({
    ...order,
    pointsToRedeem: pointsToRedeem || undefined,
    returnUrl: paymentReturnLink(),
  });
  return { ...checkout, id: orderId };
}
