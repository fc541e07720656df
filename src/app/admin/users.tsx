export { AdminUsers as default } from '@/admin/console/users/admin-users';
