import { serverFunction } from '@/core/backend/server-function';
import type { CheckoutResponse } from '@/domain/payments/checkout';
import type { DeliveryAddress, Fulfillment } from './records';

export interface CartItem {
  productId: string;
  qty: number;
}

/** An order carries no prices: the server prices it from its own catalogue and settings. */
export interface ProductCheckout {
  items: CartItem[];
  pointsToRedeem?: number;
  fulfillment?: Fulfillment;
  deliveryAddress?: DeliveryAddress | null;
  returnUrl: string;
}

export const createProductOrder = serverFunction<
  ProductCheckout,
  CheckoutResponse & { orderId: string }
>('createProductOrder');

export const devSimulateBylProductPayment = serverFunction<{ orderId: string }>(
  'devSimulateBylProductPayment',
);

export const cancelProductOrder = serverFunction<{ orderId: string }>('cancelProductOrder');
