import type { NewHaulOrder } from '@/domain/orders/calls';

import { control } from '../../control';
import { payCheckout } from '../../engine/checkouts';
import { dayFromToday } from '../../engine/clock';
import { updateProfile } from '../../engine/users';
import { walletOf } from '../../ledger';
import { seededOrderId } from '../../seed/orders/ids';
import { PLACES } from '../../seed/places';
import { orderFunctions as orders } from './pickups';
import { requireOrder } from './store';

const { call } = control;

beforeEach(() => control.reset());

test('an order is claimed once, and a point that gave it back cannot take it again', () => {
  const order = { orderId: seededOrderId('orgOpen') };
  call('center', orders.claimOrder, order);
  expect(() => call('center2', orders.claimOrder, order)).toThrow('өөр цэг авсан');
  expect(() => call('center2', orders.centerReleaseOrder, order)).toThrow('танай цэг аваагүй');

  call('center', orders.centerReleaseOrder, order);
  expect(requireOrder(order.orderId)).not.toHaveProperty('claimedByCenterId');
  expect(() => call('center', orders.claimOrder, order)).toThrow('дахин авах боломжгүй');

  call('center2', orders.claimOrder, order);
  expect(() => call('org2', orders.cancelPickupOrder, order)).toThrow('таных биш');
  call('org', orders.cancelPickupOrder, order);
  expect(control.list('users/center2/notifications', { type: 'order_cancelled' })).toHaveLength(1);
});

test('an open order expires, a claimed one does not', () => {
  control.advanceClock({ hours: 48 });
  expect(requireOrder(seededOrderId('orgOpen')).status).toBe('expired');
  expect(requireOrder(seededOrderId('orgClaimed')).status).toBe('claimed');
});

describe('a haul', () => {
  function create(change: Partial<NewHaulOrder> = {}) {
    const { orderId } = call('household', orders.createHaulOrder, {
      addressId: 'primary',
      location: { latitude: PLACES.sansar.lat, longitude: PLACES.sansar.lng },
      preferredWindows: [{ date: dayFromToday(1), timeOfDay: 'morning' }],
      category: 'Ахуйн хог',
      amountValue: 30,
      unit: 'kg',
      returnUrl: 'velmora://payment/return',
      ...change,
    });
    return { orderId };
  }
  const pay = ({ orderId }: { orderId: string }) =>
    payCheckout(requireOrder(orderId).checkoutId ?? '');

  test('opens once paid, and pays the point its share once done', () => {
    const haul = create();
    const before = walletOf('center').balanceMnt;
    expect(() => call('center', orders.claimOrder, haul)).toThrow('нээлттэй биш');
    expect(() => call('household', orders.devSimulateBylHaul, haul)).toThrow('Туршилтын горим');

    pay(haul);
    call('center', orders.claimOrder, haul);
    expect(() => call('household', orders.requestHaulRefund, haul)).toThrow('буцаах боломжгүй');
    call('center', orders.completeHaulOrder, haul);
    expect(() => call('center', orders.completeHaulOrder, haul)).toThrow('дуусгах боломжгүй');
    expect(walletOf('center').balanceMnt - before).toBe(4500);
  });

  test('is fetched from the very flat of a saved address', () => {
    updateProfile('household', { address: { ...PLACES.sansar, detail: '12-р байр, 4 тоот' } });
    expect(requireOrder(create().orderId).addressFormatted).toBe(
      `${PLACES.sansar.formatted}, 12-р байр, 4 тоот`,
    );
  });

  test('whose fee is asked back leaves the market', () => {
    const haul = create();
    pay(haul);
    call('household', orders.requestHaulRefund, haul);
    expect(requireOrder(haul.orderId)).toMatchObject({
      status: 'refund_pending',
      refundState: 'requested',
    });
  });

  test('paid after its cancellation stays cancelled, with a refund owed', () => {
    const haul = create();
    call('household', orders.cancelHaulOrder, haul);
    pay(haul);
    expect(requireOrder(haul.orderId)).toMatchObject({ status: 'cancelled', refundState: 'owed' });
  });

  test.each<[Partial<NewHaulOrder>, string]>([
    [{ amountValue: 0 }, 'хэмжээ буруу'],
    [{ preferredWindows: [] }, 'цагаа сонгоно'],
    [{ preferredWindows: [{ date: '2020-01-01', timeOfDay: 'morning' }] }, 'Өнгөрсөн өдөр'],
    [{ preferredWindows: [{ date: dayFromToday(-1), timeOfDay: 'evening' }] }, 'цагаа сонгоно'],
    [{ location: { latitude: 106.9, longitude: 47.9 } }, 'Байршлаа'],
    [{ location: { latitude: 43.5, longitude: 104.4 } }, 'цэг алга'],
  ])('with %j is refused', (change, message) => {
    expect(() => create(change)).toThrow(message);
  });
});
