export { ChildItemsAdmin as default } from '@/admin/school/items/child-items-admin';
