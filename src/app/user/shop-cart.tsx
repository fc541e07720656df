export { ShopCartScreen as default } from '@/features/shop/cart/shop-cart-screen';
