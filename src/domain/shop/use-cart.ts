import { useMemo } from 'react';
import { sumBy } from '@/core/format/numbers';
import { useUid } from '@/core/identity/use-auth';
import { sharedState } from '@/core/shared-state';
import type { CartItem } from './calls';

/** Quantities by product id, in the order the products were first put in. */
type Cart = ReadonlyMap<string, number>;
const EMPTY: Cart = new Map();

/** The one cart of the app, and the account that filled it. No other finds anything in it. */
const state = sharedState<{ owner?: string; cart: Cart }>({ cart: EMPTY });

const cartOf = (uid: string | undefined) => {
  const { owner, cart } = state.get();
  return owner === uid ? cart : EMPTY;
};

export function useCart() {
  const uid = useUid();
  const cart = state.use(() => cartOf(uid));

  return useMemo(() => {
    const items = Array.from(cart, ([productId, qty]): CartItem => ({ productId, qty }));
    return {
      items,
      count: sumBy(items, ({ qty }) => qty),
      qtyOf: (productId: string) => cart.get(productId) ?? 0,
      /** Less than one takes the product out. */
      setQty(productId: string, qty: number) {
        const next = new Map(cartOf(uid));
        if (qty >= 1) next.set(productId, Math.floor(qty));
        else next.delete(productId);
        state.set({ owner: uid, cart: next });
      },
      clear: () => state.set({ owner: uid, cart: EMPTY }),
    };
  }, [uid, cart]);
}
