import { sharedState } from '@/core/shared-state';

export interface CartItem {
  productId: string;
  qty: number;
}

/** Quantities by product id, in the order the products were first put in. */
export type Cart = ReadonlyMap<string, number>;

/** A cart in memory. Every change replaces the map, so a reader can tell a change by identity. */
export function createCartStore() {
  const cart = sharedState<Cart>(new Map());
  /** The account the cart belongs to: null when signed out, undefined before any was seen. */
  let owner: string | null | undefined;

  function setQty(productId: string, qty: number) {
    const next = new Map(cart.get());
    if (qty >= 1) next.set(productId, Math.floor(qty));
    else next.delete(productId);
    cart.set(next);
  }

  function clear() {
    if (cart.get().size > 0) cart.set(new Map());
  }

  return {
    ...cart,
    /** Hands the cart to an account; what another account put in never passes on. */
    belongTo(uid: string | null) {
      if (uid === owner) return;
      owner = uid;
      clear();
    },
    add: (productId: string) => setQty(productId, (cart.get().get(productId) ?? 0) + 1),
    remove: (productId: string) => setQty(productId, 0),
    setQty,
    clear,
  };
}
