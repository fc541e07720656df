export { AdminDashboard as default } from '@/admin/console/dashboard/admin-dashboard';
