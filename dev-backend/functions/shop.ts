import { sumBy } from '@/core/format/numbers';
import type * as calls from '@/domain/shop/calls';
import type { Product, ProductOrder } from '@/domain/shop/records';

import { createCheckout } from '../engine/checkouts';
import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import { config, requireTestMode } from '../engine/config';
import type { Caller, Handlers } from '../engine/handlers';
import { newId } from '../engine/ids';
import { refuse } from '../engine/refusal';
import { isSwitchedOn, setting } from '../engine/settings';
import { notify } from '../engine/users';
import { awardPoints, bookPoints, redeemPoints } from '../ledger';

export const products = collection<Stored<Product, 'productId'>>('products');

export const productOrders = collection<Stored<ProductOrder, 'orderId'> & { paidAt?: Date }>(
  'productOrders',
);

const requireShopper = (caller: Caller) => caller.require('regular', 'org', 'center', 'child');

function ownOrder(orderId: string, caller: Caller) {
  const { uid } = requireShopper(caller);
  const order = productOrders.get(orderId);
  return order?.buyerUid === uid ? order : refuse('not-found', 'Захиалга олдсонгүй.');
}

function changeStock(productId: string, change: number) {
  const stock = products.get(productId)?.stock;
  if (stock !== undefined) products.update(productId, { stock: stock + change });
}

/** Prices one line from the catalogue and sets its units aside. */
function reserve({ productId, qty }: calls.CartItem) {
  if (!Number.isInteger(qty) || qty < 1) refuse('invalid-argument', 'Тоо ширхэг буруу байна.');
  const product = products.get(productId);
  if (!product?.active) refuse('not-found', 'Бараа олдсонгүй.');
  const { name, priceMnt, stock = Infinity } = product;
  if (qty > stock) refuse('failed-precondition', `«${name}» барааны нөөц хүрэлцэхгүй байна.`);
  changeStock(productId, -qty);
  return { productId, name, qty, priceMnt };
}

function deliveryTerms({ fulfillment, deliveryAddress }: OrderRequest) {
  if (fulfillment !== 'delivery') return { fulfillment: 'pickup' as const, deliveryFeeMnt: 0 };
  if (!isSwitchedOn('shopDeliveryEnabled'))
    refuse('failed-precondition', 'Хүргэлт түр хаалттай байна.');
  if (!deliveryAddress?.formatted) refuse('invalid-argument', 'Хүргэлтийн хаягаа оруулна уу.');
  return { fulfillment, deliveryAddress, deliveryFeeMnt: setting('shopDeliveryFeeMnt') };
}

type OrderRequest = Omit<calls.ProductCheckout, 'returnUrl'>;

/** Stores an unpaid order, which holds its stock and the buyer's points until paid or cancelled. */
export function openOrder(buyerUid: string, request: OrderRequest, at = now(), orderId = newId()) {
  if (!request.items?.length) refuse('invalid-argument', 'Сагс хоосон байна.');
  const items = request.items.map(reserve);
  const subtotalMnt = sumBy(items, ({ priceMnt, qty }) => priceMnt * qty);
  const delivery = deliveryTerms(request);
  const pointsRedeemed = request.pointsToRedeem ?? 0;
  const discountMnt = redeemPoints(buyerUid, {
    type: 'spend_marketplace',
    points: pointsRedeemed,
    priceMnt: subtotalMnt,
    createdAt: at,
  });

  return productOrders.set(orderId, {
    buyerUid,
    status: 'pending_payment',
    items,
    ...delivery,
    subtotalMnt,
    discountMnt,
    pointsRedeemed,
    totalMnt: subtotalMnt - discountMnt + delivery.deliveryFeeMnt,
    createdAt: at,
  });
}

function requirePending(orderId: string) {
  const order = productOrders.require(orderId);
  if (order.status === 'pending_payment') return order;
  return refuse('failed-precondition', 'Энэ захиалга төлбөр хүлээгээгүй байна.');
}

/** Marks an unpaid order paid and rewards the money part. */
export function markPaid(orderId: string, at = now()) {
  const { buyerUid, totalMnt } = requirePending(orderId);
  awardPoints(buyerUid, { type: 'earn_purchase', amountMnt: totalMnt, createdAt: at });
  return productOrders.update(orderId, { status: 'paid', paidAt: at });
}

/** Cancels an unpaid order and gives back what it held. */
export function releaseOrder(orderId: string, at = now()): void {
  const { buyerUid, items, pointsRedeemed } = requirePending(orderId);
  items.forEach(({ productId, qty }) => changeStock(productId, qty));
  bookPoints(buyerUid, { type: 'refund', points: pointsRedeemed, createdAt: at });
  productOrders.update(orderId, { status: 'cancelled' });
}

function receivePayment(orderId: string): void {
  notify(markPaid(orderId).buyerUid, 'product_order_paid', { orderId });
}

export const shopFunctions: Handlers<typeof calls> = {
  createProductOrder({ returnUrl, ...request }, caller) {
    const { id: orderId, totalMnt } = openOrder(requireShopper(caller).uid, request);
    if (totalMnt === 0) {
      receivePayment(orderId);
      return { orderId, paid: true };
    }
    if (config.testMode) return { orderId, mock: true };
    const { checkoutUrl } = createCheckout({
      title: 'Дэлгүүрийн захиалга',
      amountMnt: totalMnt,
      returnUrl,
      onPaid: () => receivePayment(orderId),
    });
    return { orderId, checkoutUrl };
  },

  devSimulateBylProductPayment({ orderId }, caller) {
    requireTestMode();
    receivePayment(ownOrder(orderId, caller).id);
  },

  cancelProductOrder({ orderId }, caller) {
    releaseOrder(ownOrder(orderId, caller).id);
  },
};
