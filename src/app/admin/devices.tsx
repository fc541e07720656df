export { DevicesAdmin as default } from '@/admin/content/devices/devices-admin';
