/*
 * Checks how the home screen's helpers order jobs, choose the amount to show and group a day's
 * stops into runs.
 */
import { pickupOrderRecord } from '@/domain/orders/records';

import { stopsOfDay, vehicleRuns } from './day-route';
import { jobAmount, unplannedFirst } from './jobs';

const order = (orderId: string, fields: object = {}) => pickupOrderRecord.read(orderId, fields);
const idsOf = (orders: { orderId: string }[]) => orders.map(({ orderId }) => orderId).join('');

test('puts jobs without a vehicle first', () => {
  // "c" stays ahead of "b", as in the input, so jobs without a vehicle are not sorted by id.
  const jobs = [order('a', { assignedVehicleId: 'v' }), order('c'), order('b')];
  expect(idsOf(unplannedFirst(jobs))).toBe('cba');
});

test.each([
  [{ orderKind: 'haul', centerPayoutMnt: 9000 }, '+9000'],
  [{ orderKind: 'haul' }, null],
  [{ status: 'awaiting_verification', verificationTotalMnt: 0 }, '0'],
  [{ status: 'awaiting_verification' }, null],
  [{ status: 'claimed' }, '~0'],
])('the job %j shows the amount %s', (fields, shown) => {
  const amount = jobAmount(order('a', fields), 0);
  // A missing amount stays null, while a verified total of 0 must still show as "0".
  expect(amount && amount.prefix + amount.amountMnt).toBe(shown);
});

test('groups the day’s stops by vehicle, in driving order', () => {
  const stop = (id: string, assignedVehicleId?: string, routeSequence?: number) =>
    order(id, { plannedRouteDate: 'today', assignedVehicleId, routeSequence });
  // "e" has no planned date and drops out; "b" and "d" have no sequence and follow the numbered
  // stops.
  const orders = [stop('a', 'v', 2), stop('b', 'v'), stop('c', 'w', 1), stop('d'), order('e')];
  const stops = stopsOfDay(orders, 'today');

  expect(idsOf(stops)).toBe('cabd');
  // "c" drives first, so its vehicle leads; "d" has no vehicle and joins no run.
  expect(vehicleRuns(stops, []).map((run) => idsOf(run.stops))).toEqual(['c', 'ab']);
});
