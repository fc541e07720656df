import { useLayoutEffect, useMemo } from 'react';
import { sumBy } from '@/core/format/numbers';
import { useUid } from '@/core/identity/use-auth';
import { createCartStore, type CartItem } from './cart-store';

const store = createCartStore();

/** The one cart of the app, shared by every open screen. */
export function useCart() {
  const uid = useUid() ?? null;
  const cart = store.use((current) => current);

  // Before paint, so that another account's cart never flashes.
  useLayoutEffect(() => store.belongTo(uid), [uid]);

  return useMemo(() => {
    const items = Array.from(cart, ([productId, qty]): CartItem => ({ productId, qty }));
    return {
      items,
      count: sumBy(items, ({ qty }) => qty),
      qtyOf: (productId: string) => cart.get(productId) ?? 0,
      add: store.add,
      setQty: store.setQty,
      remove: store.remove,
      clear: store.clear,
    };
  }, [cart]);
}
