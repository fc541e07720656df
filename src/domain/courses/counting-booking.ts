import type { Booking } from './records';

/**
 * Of an account's bookings of one course, newest first, the one that counts: the newest. If that was
 * cancelled, a seat that is held by an earlier one is still held.
 */
export function countingBooking<Row extends Pick<Booking, 'status'>>(bookings: readonly Row[]) {
  const [newest] = bookings;
  if (newest?.status !== 'cancelled') return newest;
  return bookings.find(({ status }) => status === 'confirmed') ?? newest;
}
