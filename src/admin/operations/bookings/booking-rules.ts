/*
 * Holds the decisions behind the booking list as pure functions: how a status looks, which buttons
 * it gets, how the price reads, what a search covers and whose profile is read next. One status
 * table feeds both the filter chips and the pills. The card and the people hook call these rules
 * and keep no copies of them.
 */
import type { AdminBtnTone } from '@/admin/kit';
import { statusChips } from '@/admin/kit/inbox/status-chips';
import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';
import type { Booking, BookingStatus } from '@/domain/courses/records';

import type { BookingAction } from './calls';
import type { CourseRegistration } from './records';

/**
 * Profiles are read one after another and shown when the pass ends, so a larger number delays the
 * first names.
 */
const PEOPLE_PER_PASS = 60;

/** In the order of the chips. */
const STATUS_LOOK: Record<BookingStatus, { label: string; tone: PillTone }> = {
  confirmed: { label: 'Баталгаажсан', tone: 'green' },
  pending_payment: { label: 'Хүлээгдэж буй', tone: 'amber' },
  cancelled: { label: 'Цуцлагдсан', tone: 'neutral' },
};

export const BOOKING_CHIPS = statusChips(STATUS_LOOK);

/**
 * An unknown status looks like a pending payment.
 */
export const bookingLook = (status: string) =>
  lookup(STATUS_LOOK, status) ?? STATUS_LOOK.pending_payment;

interface BookingButton {
  action: BookingAction;
  label: string;
  tone: AdminBtnTone;
  /**
   * The status that the action results in. Deleting has none, as no booking is left.
   */
  leadsTo?: BookingStatus;
}

const BUTTONS: readonly BookingButton[] = [
  { action: 'confirm', label: 'Батлах', tone: 'coral', leadsTo: 'confirmed' },
  { action: 'cancel', label: 'Цуцлах', tone: 'ghost', leadsTo: 'cancelled' },
  { action: 'delete', label: 'Устгах', tone: 'red' },
];

/**
 * Hides the button that would change nothing: "confirmed" loses "confirm" and keeps the other two.
 * Delete has no target status, so it stays for every booking.
 */
export const bookingButtons = (status: string) =>
  BUTTONS.filter(({ leadsTo }) => leadsTo !== status);

/** "₮20,000 · 150 оноо" */
export function bookingPriceLine(
  { amountMnt, pointsRedeemed: points }: Pick<Booking, 'amountMnt' | 'pointsRedeemed'>,
  t: Translate,
): string {
  return dotted(
    amountMnt > 0 ? fmtMntTight(amountMnt) : t('Үнэгүй'),
    points > 0 && `${points} ${t('оноо', points)}`,
  );
}

export const bookingSearchTexts = ({ currentTitle, courseTitle, person }: CourseRegistration) => [
  currentTitle,
  courseTitle,
  person?.displayName,
  person?.phone,
  person?.email,
];

/** The accounts whose profiles the next pass reads. */
export function nextToRead(
  bookings: readonly Pick<Booking, 'userUid'>[],
  known: ReadonlyMap<string, unknown>,
): string[] {
  // The set drops repeats and keeps the order of the bookings. Filtering comes before the cut, so
  // empty and known uids take no place among the sixty.
  const uids = new Set(bookings.map(({ userUid }) => userUid));
  return [...uids].filter((uid) => uid && !known.has(uid)).slice(0, PEOPLE_PER_PASS);
}
