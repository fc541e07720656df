export { ProductOrdersAdmin as default } from '@/admin/operations/shop-orders/product-orders-admin';
