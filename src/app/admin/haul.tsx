export { HaulAdmin as default } from '@/admin/operations/hauls/haul-admin';
