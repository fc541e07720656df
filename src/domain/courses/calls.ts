import { serverFunction } from '@/core/backend/server-function';
import type { CheckoutResponse } from '@/domain/payments/checkout';

/** A booking carries no price: the server takes it from the course and its own settings. */
interface BookingCheckout {
  courseId: string;
  pointsToRedeem?: number;
  returnUrl: string;
}

export const bookCourse = serverFunction<BookingCheckout, CheckoutResponse & { bookingId: string }>(
  'bookCourse',
);

export const devSimulateBylBooking = serverFunction<{ bookingId: string }>('devSimulateBylBooking');

export const cancelBooking = serverFunction<{ bookingId: string }>('cancelBooking');

export const postCourseComment = serverFunction<{ courseId: string; text: string }>(
  'postCourseComment',
);

export const deleteCourseComment = serverFunction<{ courseId: string; commentId: string }>(
  'deleteCourseComment',
);
