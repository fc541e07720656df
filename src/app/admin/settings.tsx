export { SettingsAdmin as default } from '@/admin/console/settings/settings-admin';
