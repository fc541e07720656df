import { useMemo } from 'react';

import { isAnswered } from '@/core/backend/live';
import { sumBy } from '@/core/format/numbers';
import { useProducts } from '@/domain/shop/queries';
import type { Product } from '@/domain/shop/records';
import { useCart } from '@/domain/shop/use-cart';

export interface CartLine {
  product: Product;
  qty: number;
  lineMnt: number;
}

/** The cart priced from the catalogue. An entry whose product is off sale has no line. */
export function useCartLines() {
  const { products, ...catalogue } = useProducts();
  const cart = useCart();

  const lines = useMemo(
    () =>
      cart.items.flatMap(({ productId, qty }): CartLine[] => {
        const product = products.find((listed) => listed.productId === productId);
        return product ? [{ product, qty, lineMnt: product.priceMnt * qty }] : [];
      }),
    [cart.items, products],
  );

  // Units that have no line can be neither seen nor removed, so they are not counted either.
  const priced = products.length > 0 || isAnswered(catalogue);
  const count = priced ? sumBy(lines, ({ qty }) => qty) : cart.count;
  return { cart, lines, count, catalogue };
}
