/*
 * Follows bookings, hauls and shop orders through the staff calls that settle them, mostly to show
 * that nothing is given, taken or told twice. Each test starts from the seeded state, acts as the
 * household or the admin, and compares seats, points, statuses and notices. After each one the
 * wallets must still balance.
 */
import type { BookingAction } from '@/admin/operations/bookings/calls';

import { control } from '../../control';
import { bookPoints, unbalancedWallets, walletOf } from '../../ledger';
import { seededOrderId } from '../../seed/orders/ids';
import { bookings, courseFunctions, courses } from '../courses';
import { haulFunctions } from '../orders/hauls';
import { requireOrder } from '../orders/store';
import { productOrders } from '../shop';
import { bookingFunctions } from './bookings';
import { haulRefundFunctions } from './hauls';
import { shopOrderFunctions } from './shop-orders';

const { call } = control;
/**
 * Reads the notices of one type from a person's inbox.
 */
const told = (uid: string, type: string) => control.list(`users/${uid}/notifications`, { type });

beforeEach(() => control.reset());
// Runs after every test, so a points entry that breaks the ledger fails even a test that never
// looks at it.
afterEach(() => expect(unbalancedWallets()).toEqual([]));

describe('a booking', () => {
  const book = () =>
    call('household', courseFunctions.bookCourse, {
      courseId: 'compost',
      pointsToRedeem: 100,
      returnUrl: '',
    }).bookingId;
  // Returns a function instead of acting at once, so `expect` can catch the refusal. A plain step
  // therefore ends in a second pair of brackets.
  const act = (bookingId: string, action: BookingAction) => () =>
    call('admin', bookingFunctions.adminSetBookingStatus, { bookingId, action });
  // The two things a booking holds, read together so that one comparison covers both.
  const held = () => ({
    seats: courses.require('compost').confirmedCount,
    points: walletOf('household').pointsBalance,
  });

  test('holds one seat while confirmed, and earns and returns its points only once', () => {
    const id = book();
    act(id, 'confirm')();
    const confirmed = held();
    // Cancelling frees one seat, from 13 to 12, and gives back the 100 points that were redeemed.
    const cancelled = { seats: 12, points: confirmed.points + 100 };
    expect(confirmed.seats).toBe(13);
    expect(act(id, 'confirm')).toThrow('баталгаажсан');

    act(id, 'cancel')();
    expect(act(id, 'cancel')).toThrow('цуцлагдсан');
    expect(held()).toEqual(cancelled);

    act(id, 'confirm')();
    // Equal to the first confirmation to the point, so confirming again takes the 100 back and
    // earns nothing new.
    expect(held()).toEqual(confirmed);

    act(id, 'cancel')();
    act(id, 'delete')();
    // The booking was released by the cancel already, so deleting it must not return the points
    // again.
    expect(held()).toEqual(cancelled);
    expect(bookings.get(id)).toBeUndefined();
  });

  test('that is deleted unpaid gives back its points, and no seat', () => {
    // Taken before the booking exists, since booking itself already spends the points.
    const before = held();
    act(book(), 'delete')();
    expect(held()).toEqual(before);
  });

  test('stays cancelled when its points are spent, or another has replaced it', () => {
    const id = book();
    act(id, 'cancel')();
    // A cancelled booking does not stop a new one, and the new one is what blocks the old from
    // coming back.
    const second = book();
    expect(act(id, 'confirm')).toThrow('дахин бүртгүүлсэн');

    // Clears the first obstacle, so that the next attempt gets as far as the check on points.
    act(second, 'delete')();
    bookPoints('household', { type: 'spend_course', points: -held().points });
    expect(act(id, 'confirm')).toThrow('Оноо хүрэлцэхгүй');
    // The refusal comes before any status is written.
    expect(bookings.require(id).status).toBe('cancelled');
  });
});

describe('a haul', () => {
  const refund = (orderId: string) => () =>
    call('admin', haulRefundFunctions.adminRefundHaulOrder, { orderId });

  test.each([
    ['haulOpen', 'open'],
    ['haulExpired', 'expired'],
  ] as const)('%s is "%s" again once its refund is declined', (story, status) => {
    const orderId = seededOrderId(story);
    const decline = () =>
      call('admin', haulRefundFunctions.adminDeclineHaulRefund, { orderId, reason: 'Ачсан' });
    // Declining needs a request to be there, so the household asks first.
    call('household', haulFunctions.requestHaulRefund, { orderId });

    decline();
    expect(requireOrder(orderId)).toMatchObject({ status, refundDeclineReason: 'Ачсан' });
    expect(decline).toThrow('хүсэлт алга');
    // The refused second attempt must not send a second notice.
    expect(told('household', 'haul_refund_declined')).toHaveLength(1);
  });

  test('is refunded once, and the buying point that had claimed it is told', () => {
    const orderId = seededOrderId('haulOnRoute');
    refund(orderId)();

    // The first refund changed the status, so the order no longer offers one.
    expect(refund(orderId)).toThrow('боломжгүй');
    expect(told('household', 'haul_order_refunded')).toMatchObject([{ payload: { orderId } }]);
    expect(told('center', 'order_cancelled')).toContainEqual(
      expect.objectContaining({ payload: { orderId } }),
    );
  });

  // The guard looks at both the kind of order and its state, and gives the same message for
  // either.
  test.each(['haulUnpaid', 'haulCompleted', 'orgOpen'] as const)('%s is not refunded', (story) => {
    expect(refund(seededOrderId(story))).toThrow('боломжгүй');
  });
});

test.each(['pending_payment', 'fulfilled', 'cancelled'])(
  'a shop order that is "%s" cannot be fulfilled',
  (status) => {
    // Picks any seeded order in that status. Matching the message shows that the status was the
    // cause of the refusal.
    const orderId = productOrders.find({ status })?.id ?? '';
    expect(() => call('admin', shopOrderFunctions.adminFulfillProductOrder, { orderId })).toThrow(
      'Зөвхөн төлсөн',
    );
  },
);
