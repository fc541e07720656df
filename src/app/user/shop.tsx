export { UserShopScreen as default } from '@/features/shop/catalogue/user-shop-screen';
