import { TRANSLATORS } from '@/core/language/translate';
import { bookingRecord } from '@/domain/courses/records';
import { seatsLeft } from '@/domain/courses/seats';

import { amountText, methodText, statusLook } from './bookings/booking-texts';
import { courseWhen, courseWhenShort } from './course-texts';
import { bookButton } from './detail/book-button';

const t = TRANSLATORS.en;

test.each([
  ['en', new Date(2024, 2, 15, 9, 5), '15 March 2024, 09:05', '15/3, 09:05'],
  ['mn', new Date(2024, 2, 15, 0, 1), '2024 оны гуравдугаар сарын 15, 00:01', '3 сарын 15, 00:01'],
  ['en', new Date(2024, 2, 15), '15 March 2024', '15/3'],
  ['mn', undefined, undefined, undefined],
] as const)('the start in %s of %p', (lang, startsAt, long, short) => {
  expect(courseWhen({ startsAt }, lang)).toBe(long);
  expect(courseWhenShort({ startsAt }, lang)).toBe(short);
});

test.each([
  [{ confirmedCount: 5 }, undefined],
  [{ capacity: 0 }, 0],
  [{ capacity: 3, confirmedCount: 1 }, 2],
  [{ capacity: 3, confirmedCount: 4 }, 0],
])('the seats left of %j', (course, seats) => {
  expect(seatsLeft(course)).toBe(seats);
});

test.each([
  [{ priceMnt: 0, dueMnt: 0 }, 'Sign up'],
  [{ pointsToRedeem: 12_500, dueMnt: 0 }, 'Book with points'],
  [{ pointsToRedeem: 500, dueMnt: 12_000 }, 'Book course · 12,000₮'],
])('the booking button for %j', (change, label) => {
  const offer = { priceMnt: 12_500, pointsToRedeem: 0, dueMnt: 12_500 };
  expect(bookButton({ ...offer, ...change }, t).label).toBe(label);
});

test.each([
  [{ amountMnt: 1200.5, pointsRedeemed: 5, paymentMethod: 'byl' }, '1,201₮', 'By card'],
  [{ pointsRedeemed: 5, paymentMethod: 'points' }, 'Paid with points', 'With points'],
  [{ paymentMethod: 'barter' }, 'Free', ''],
])('what was paid for the booking %j', (stored, amount, method) => {
  const booking = bookingRecord.read('b', stored);
  expect([amountText(booking, t), methodText(booking, t)]).toEqual([amount, method]);
});

test('a booking status that the app does not know shows as it is stored', () => {
  const booking = bookingRecord.read('b', { status: 'constructor' });
  expect(statusLook(booking)).toEqual({ label: 'constructor', tone: 'neutral' });
});
