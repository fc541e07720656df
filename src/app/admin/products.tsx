export { ProductsAdmin as default } from '@/admin/content/products/products-admin';
