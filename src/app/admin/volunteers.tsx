export { VolunteersAdmin as default } from '@/admin/operations/volunteers/volunteers-admin';
