export { BookingsAdmin as default } from '@/admin/operations/bookings/bookings-admin';
