/*
 * Lets staff confirm, cancel or delete a course booking through one call that picks the action by
 * name. The actions lean on `confirmBooking` and `releaseBooking` from the courses code, and add
 * the checks on the current status that keep points and seats from moving twice.
 */
import type * as calls from '@/admin/operations/bookings/calls';
import { lookup } from '@/core/lookup';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { bookPoints } from '../../ledger';
import { bookings, confirmBooking, hasBooked, releaseBooking } from '../courses';
import { staffFunction } from './staff-function';

type StoredBooking = ReturnType<typeof bookings.require>;

/** A cancelled booking gave its points back, so confirming it takes them again. */
function holdAgain({ userUid, courseId, pointsRedeemed }: StoredBooking): void {
  // Checked before the points are touched, so a refusal here costs the person nothing.
  if (hasBooked(userUid, courseId))
    refuse('already-exists', 'Энэ хүн уг сургалтад дахин бүртгүүлсэн байна.');
  bookPoints(userUid, { type: 'spend_course', points: -pointsRedeemed });
}

const ACTIONS: Record<calls.BookingAction, (booking: StoredBooking) => void> = {
  confirm(booking) {
    if (booking.status === 'confirmed')
      refuse('failed-precondition', 'Энэ бүртгэл аль хэдийн баталгаажсан байна.');
    if (booking.status === 'cancelled') holdAgain(booking);
    // Comes after `holdAgain`, so a booking whose points are already spent stays cancelled.
    bookings.update(booking.id, { status: 'pending_payment' });
    confirmBooking(booking.id);
  },

  cancel({ id, status }) {
    if (status === 'cancelled')
      refuse('failed-precondition', 'Энэ бүртгэл аль хэдийн цуцлагдсан байна.');
    releaseBooking(id);
  },

  // Releases first, while the booking can still be found by its id.
  delete({ id }) {
    releaseBooking(id);
    bookings.delete(id);
  },
};

export const bookingFunctions: Handlers<typeof calls> = {
  adminSetBookingStatus: staffFunction(({ bookingId, action }) => {
    const act = lookup(ACTIONS, action) ?? refuse('invalid-argument', 'Үйлдэл буруу байна.');
    act(bookings.require(bookingId, 'Бүртгэл олдсонгүй.'));
  }),
};
