export { NotificationsAdmin as default } from '@/admin/content/broadcasts/notifications-admin';
