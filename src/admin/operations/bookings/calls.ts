/*
 * Sends a staff decision on one booking to the server.
 */
import { serverFunction } from '@/core/backend/server-function';

export type BookingAction = 'confirm' | 'cancel' | 'delete';

export const adminSetBookingStatus = serverFunction<{ bookingId: string; action: BookingAction }>(
  'adminSetBookingStatus',
);
