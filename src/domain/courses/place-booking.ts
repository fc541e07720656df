import { isConfirmed, type Checkout, type Sale } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';

import { bookCourse, devSimulateBylBooking } from './calls';

export const BOOKING_SALE: Sale = {
  records: 'bookings',
  isPaid: isConfirmed('booking'),
  simulate: ({ id }) => devSimulateBylBooking({ bookingId: id }),
};

/** Books a course. The booking waits for its payment unless nothing is due. */
export async function placeBooking(courseId: string, pointsToRedeem: number): Promise<Checkout> {
  const { bookingId, ...checkout } = await bookCourse({
    courseId,
    pointsToRedeem: pointsToRedeem || undefined,
    returnUrl: paymentReturnLink(),
  });
  return { ...checkout, id: bookingId };
}
