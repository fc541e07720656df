import { ShopCartScreen } from '@/features/shop/cart/shop-cart-screen';

export default function CartRoute() {
  return <ShopCartScreen role="ctr" />;
}
