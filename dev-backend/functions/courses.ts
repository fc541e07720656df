import type * as calls from '@/domain/courses/calls';
import type { Booking, Course, LessonSource } from '@/domain/courses/records';
import { seatsLeft } from '@/domain/courses/seats';

import { createCheckout } from '../engine/checkouts';
import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import { config, requireTestMode } from '../engine/config';
import type { Caller, Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { notify } from '../engine/users';
import { awardPoints, bookPoints, redeemPoints } from '../ledger';
import { commentThread } from './comments';

export const courses = collection<Stored<Course, 'courseId'>>('courses');

export const bookings = collection<Stored<Booking, 'bookingId'>>('bookings');

export const lessonSources = (courseId: string) =>
  collection<Stored<LessonSource, 'id'>>(`courses/${courseId}/content`);

const NO_COURSE = 'Сургалт олдсонгүй.';

export const courseComments = (courseId: string) =>
  commentThread(`courses/${courses.require(courseId, NO_COURSE).id}`, { courseId });

const requireLearner = (caller: Caller) =>
  caller.require('regular', 'org', 'center', 'child', 'collector');

function requireSeat(courseId: string) {
  const course = courses.get(courseId);
  if (!course?.published) refuse('not-found', NO_COURSE);
  if (seatsLeft(course) === 0) refuse('failed-precondition', 'Суудал дүүрсэн байна.');
  return course;
}

function ownBookingId(bookingId: string, caller: Caller): string {
  const { uid } = requireLearner(caller);
  if (bookings.get(bookingId)?.userUid !== uid) refuse('not-found', 'Бүртгэл олдсонгүй.');
  return bookingId;
}

function requireUnpaid(bookingId: string) {
  const booking = bookings.require(bookingId);
  if (booking.status === 'pending_payment') return booking;
  return refuse('failed-precondition', 'Энэ бүртгэл төлбөр хүлээгээгүй байна.');
}

function paymentMethodOf(amountMnt: number, points: number) {
  if (amountMnt > 0) return 'byl';
  return points > 0 ? 'points' : 'free';
}

export const hasBooked = (userUid: string, courseId: string) =>
  bookings.where({ userUid, courseId }).some(({ status }) => status !== 'cancelled');

/** Stores an unpaid booking. It holds the account's points until paid or cancelled, but no seat. */
function openBooking(userUid: string, courseId: string, points: number) {
  const { title, priceMnt } = requireSeat(courseId);
  if (hasBooked(userUid, courseId)) refuse('already-exists', 'Та энэ сургалтад бүртгэгдсэн байна.');
  const discountMnt = redeemPoints(userUid, { type: 'spend_course', points, priceMnt });
  const amountMnt = Math.max(0, priceMnt - discountMnt);

  return bookings.add({
    userUid,
    courseId,
    courseTitle: title,
    status: 'pending_payment',
    paymentMethod: paymentMethodOf(amountMnt, points),
    pointsRedeemed: points,
    amountMnt,
    createdAt: now(),
  });
}

/** Gives an unpaid booking its seat, if one is still left, and rewards the money part once. */
export function confirmBooking(bookingId: string): void {
  const { userUid, courseId, courseTitle, amountMnt, paymentMethod, paidAt } =
    requireUnpaid(bookingId);
  const { confirmedCount = 0 } = requireSeat(courseId);
  courses.update(courseId, { confirmedCount: confirmedCount + 1 });
  bookings.update(bookingId, {
    status: 'confirmed',
    paidAt: paymentMethod === 'free' ? undefined : (paidAt ?? now()),
  });
  if (!paidAt) awardPoints(userUid, { type: 'earn_course', amountMnt });
  notify(userUid, 'course_booking_confirmed', { courseId, courseTitle });
}

/** Cancels a booking and gives back what it held: its points and, once confirmed, its seat. */
export function releaseBooking(bookingId: string): void {
  const { userUid, courseId, pointsRedeemed, status } = bookings.require(bookingId);
  if (status === 'cancelled') return;
  const course = courses.get(courseId);
  if (course && status === 'confirmed') {
    courses.update(courseId, { confirmedCount: Math.max(0, course.confirmedCount - 1) });
  }
  bookPoints(userUid, { type: 'refund', points: pointsRedeemed });
  bookings.update(bookingId, { status: 'cancelled' });
}

export const courseFunctions: Handlers<typeof calls> = {
  bookCourse({ courseId, pointsToRedeem = 0, returnUrl }, caller) {
    const booking = openBooking(requireLearner(caller).uid, courseId, pointsToRedeem);
    const { id: bookingId, courseTitle: title, amountMnt, paymentMethod } = booking;
    if (amountMnt === 0) {
      confirmBooking(bookingId);
      return paymentMethod === 'free' ? { bookingId, free: true } : { bookingId, paid: true };
    }
    if (config.testMode) return { bookingId, mock: true };
    const onPaid = () => confirmBooking(bookingId);
    const { checkoutUrl } = createCheckout({ title, amountMnt, returnUrl, onPaid });
    return { bookingId, checkoutUrl };
  },

  devSimulateBylBooking({ bookingId }, caller) {
    requireTestMode();
    confirmBooking(ownBookingId(bookingId, caller));
  },

  cancelBooking({ bookingId }, caller) {
    releaseBooking(requireUnpaid(ownBookingId(bookingId, caller)).id);
  },

  postCourseComment({ courseId, text }, caller) {
    const { uid } = caller.require();
    courseComments(courseId).post(uid, text);
  },

  deleteCourseComment({ courseId, commentId }, caller) {
    const account = caller.require();
    courseComments(courseId).remove(account, commentId);
  },
};
