import { useIsFocused } from 'expo-router';

import { ShopCartScreen } from '@/features/shop/cart/shop-cart-screen';

// A tab stays mounted when it is left, but the checkout's choices start afresh on every visit.
export default function CartRoute() {
  return useIsFocused() ? <ShopCartScreen role="org" /> : null;
}
