import { completeCheckout } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';

import { bookCourse, devSimulateBylBooking } from './calls';

/** Books a course and sees its payment through. A booking that comes back unpaid stays pending. */
export async function placeBooking(courseId: string, pointsToRedeem: number) {
  const response = await bookCourse({
    courseId,
    pointsToRedeem: pointsToRedeem || undefined,
    returnUrl: paymentReturnLink(),
  });
  const { bookingId } = response;
  const paid = await completeCheckout({
    kind: 'booking',
    id: bookingId,
    response,
    simulate: () => devSimulateBylBooking({ bookingId }),
  });
  return { ...response, paid };
}
