import type { ProductOrder } from './records';

/** Whether these orders make their account a buyer of the product, who may review it. */
export function hasBought(
  orders: readonly Pick<ProductOrder, 'status' | 'items'>[],
  productId: string,
): boolean {
  return orders.some(
    ({ status, items }) =>
      (status === 'paid' || status === 'fulfilled') &&
      items.some((item) => item.productId === productId),
  );
}
