export { LogsAdmin as default } from '@/admin/console/logs/logs-admin';
