/*
 * Checks what a booking shows and offers, and which profiles are read next, on plain values
 * without a server.
 */
import { bookingButtons, bookingLook, nextToRead, bookingPriceLine } from './booking-rules';

// "constructor" is a name that plain objects inherit, so it must count as an unknown status and
// not as a table entry.
test.each([
  ['confirmed', 'Баталгаажсан', ['cancel', 'delete']],
  ['cancelled', 'Цуцлагдсан', ['confirm', 'delete']],
  ['pending_payment', 'Хүлээгдэж буй', ['confirm', 'cancel', 'delete']],
  ['constructor', 'Хүлээгдэж буй', ['confirm', 'cancel', 'delete']],
])('a "%s" booking reads "%s" and offers %j', (status, label, actions) => {
  expect(bookingLook(status).label).toBe(label);
  expect(bookingButtons(status).map(({ action }) => action)).toEqual(actions);
});

test.each([
  [0, 1500, 'Үнэгүй · 1500 оноо'],
  [20_000, 0, '₮20,000'],
])('%i in money and %i points read "%s"', (amountMnt, pointsRedeemed, line) => {
  expect(bookingPriceLine({ amountMnt, pointsRedeemed }, (text) => text)).toBe(line);
});

// The empty uid is skipped and the repeated user-0 counts once, which leaves 61 people: 60 for the
// first pass and user-60 for the second.
test('a pass reads the first sixty distinct people who are not known yet', () => {
  const uids = Array.from({ length: 61 }, (_, index) => `user-${index}`);
  const bookings = ['', 'user-0', ...uids].map((userUid) => ({ userUid }));

  const first = nextToRead(bookings, new Map());
  expect(first).toEqual(uids.slice(0, 60));
  expect(nextToRead(bookings, new Map(first.map((uid) => [uid, {}])))).toEqual(['user-60']);
});
