import { pickupOrderRecord } from '@/domain/orders/records';

import { plannerCalendar } from './planner-days';
import { decodePolyline } from './polyline';
import { loadGauge, routeBalance } from './route-figures';
import { routeBadge, routeOf, routeState, unassignedLists } from './route-lists';

const order = (orderId: string, fields: object) => pickupOrderRecord.read(orderId, fields);
const idsOf = (orders: { orderId: string }[]) => orders.map(({ orderId }) => orderId);

describe('the days', () => {
  const firstOfMarch = new Date(2024, 2, 1, 23, 30);

  test('run a week each way, across the end of a month', () => {
    const { days } = plannerCalendar('2024-03-01', firstOfMarch);
    expect([days[0]?.value, days[14]?.value]).toEqual(['2024-02-23', '2024-03-08']);
    expect(days[6]).toEqual({ value: '2024-02-29', label: 'Өчигдөр', sub: '2 сар 29', past: true });
  });

  test.each([
    ['2024-02-27', '2024-02-27', '2024-03-01'],
    ['2024-03-04', '2024-03-04', '2024-03-04'],
    ['2024-01-01', '2024-03-01', '2024-03-01'],
  ])('with %s chosen show %s and assign to %s', (chosen, shown, assigned) => {
    const { selected, assignment } = plannerCalendar(chosen, firstOfMarch);
    expect([selected.value, assignment.value]).toEqual([shown, assigned]);
  });
});

test('lists a route by place, then by id, without other days or vehicles', () => {
  const stop = { assignedVehicleId: 'v', plannedRouteDate: '2024-03-01' };
  const orders = [
    order('d', stop),
    order('c', stop),
    order('a', { ...stop, routeSequence: 2 }),
    order('b', { ...stop, routeSequence: 1 }),
    order('x', { ...stop, assignedVehicleId: 'w' }),
    order('y', { ...stop, plannedRouteDate: '2024-03-02' }),
  ];
  expect(idsOf(routeOf(orders, { vehicleId: 'v', date: '2024-03-01' }))).toEqual([
    'b',
    'a',
    'c',
    'd',
  ]);
});

test('counts an order overdue only when all of its days have passed', () => {
  const wanted = (...dates: string[]) => ({ preferredWindows: dates.map((date) => ({ date })) });
  const orders = [
    order('both', wanted('2024-03-04', '2024-03-05')),
    order('late', wanted('2024-03-03')),
    order('timeless', wanted()),
    order('planned', { ...wanted('2024-03-04'), assignedVehicleId: 'v' }),
  ];
  const { day, overdue } = unassignedLists(orders, '2024-03-04', '2024-03-05');
  expect([idsOf(day), idsOf(overdue)]).toEqual([['both'], ['late']]);
});

test.each([
  [[], 'unordered', undefined],
  [[1], 'unordered', '1'],
  [[null, null], 'unordered', '2'],
  [[1, null], 'stale', '2'],
  [[1, 2], 'ready', '2 ✓'],
])('a route with the places %j is %s', (places, state, badge) => {
  const route = places.map((routeSequence) => order('a', { routeSequence }));
  expect([routeState(route), routeBadge(route)]).toEqual([state, badge]);
});

test.each([
  [559, 800, { tone: 'green' }],
  [560, 800, { tone: 'amber', figure: '560 кг / 800 кг  ·  70%' }],
  [760, 800, { tone: 'amber' }],
  [761, 800, { tone: 'red' }],
  [900, 800, { fill: 100 }],
  [570.4, undefined, { tone: 'green', fill: 0, figure: '570 кг' }],
])('gauges %d kg of %s', (kg, capacityKg, gauge) => {
  expect(loadGauge(kg, capacityKg)).toMatchObject(gauge);
});

test('lets a route make a loss', () => {
  expect(routeBalance(12.5, 1300, 10_000)).toEqual({ costMnt: 16_250, leftMnt: -6250 });
});

test('decodes a line longitude first, and ends where a cut one does', () => {
  expect(decodePolyline('_p~iF~ps|U_ulLnnqC')).toEqual([
    [-120.2, 38.5],
    [-120.95, 40.7],
  ]);
  expect(decodePolyline('_p~iF')).toEqual([[0, 38.5]]);
});
