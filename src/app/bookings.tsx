export { BookingsScreen as default } from '@/features/courses/bookings/bookings-screen';
