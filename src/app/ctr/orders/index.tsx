export { UserOrdersScreen as default } from '@/features/shop/orders/user-orders-screen';
