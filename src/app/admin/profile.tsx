export { AdminProfile as default } from '@/admin/console/profile/admin-profile';
