import { UserShopScreen } from '@/features/shop/catalogue/user-shop-screen';

export default function ShopRoute() {
  return <UserShopScreen role="ctr" />;
}
