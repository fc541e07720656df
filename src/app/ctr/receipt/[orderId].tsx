export { OrderReceiptScreen as default } from '@/features/shop/orders/order-receipt-screen';
