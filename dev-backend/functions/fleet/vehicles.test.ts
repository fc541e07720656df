/*
 * Runs the fleet functions as a center against freshly seeded data, then reads the orders and
 * vehicles back to see what reached them. It covers planning a route, editing and deleting a
 * vehicle, and the encoding of a line.
 */
import { control } from '../../control';
import { dayFromToday } from '../../engine/clock';
import { seededOrderId } from '../../seed/orders/ids';
import { requireOrder } from '../orders/store';
import { encodePolyline } from './route-plan';
import { fleetFunctions as fleet, vehiclesOf } from './vehicles';

const { call } = control;

beforeEach(() => control.reset());

test('a route visits the nearest stop next, and goes with its vehicle', () => {
  const route = { vehicleId: 'bongo', date: dayFromToday(0) };
  const stops = (['org2Claimed', 'sellClaimed', 'orgClaimed'] as const).map(seededOrderId);
  // With no order assigned yet there are fewer than two stops, so no route is made.
  expect(call('center', fleet.optimizeRoute, route)).toEqual({ optimized: false });

  for (const orderId of stops) call('center', fleet.assignOrderToVehicle, { orderId, ...route });
  expect(call('center', fleet.optimizeRoute, route)).toMatchObject({
    optimized: true,
    omittedCount: 0,
  });
  // The numbers follow the list above, not the route: the vehicle visits sellClaimed first,
  // orgClaimed second and org2Claimed third.
  expect(stops.map((orderId) => requireOrder(orderId).routeSequence)).toEqual([3, 1, 2]);

  call('center', fleet.deleteVehicle, route);
  expect(stops.filter((orderId) => requireOrder(orderId).assignedVehicleId)).toEqual([]);
});

test('an edit clears nulls, keeps what it leaves out, and reaches the planned orders', () => {
  const edit = {
    vehicleId: 'porter',
    plateNumber: '4821 УБА',
    capacityKg: null,
    driverName: 'Дорж',
  };
  call('center', fleet.updateVehicle, edit);

  const porter = vehiclesOf('center').require('porter');
  // The null in the edit removes the capacity, while the year, which the edit does not mention,
  // stays.
  expect([porter.capacityKg, porter.year]).toEqual([undefined, 2016]);
  expect(requireOrder(seededOrderId('orgScheduled')).assignedDriverName).toBe('Дорж');
  // The plate now belongs to a vehicle of this center, so a second one is refused. The other
  // center gets "not found", as vehicles are looked up under the caller's uid.
  expect(() => call('center', fleet.addVehicle, { plateNumber: '4821 УБА' })).toThrow('бүртгэлтэй');
  expect(() => call('center2', fleet.updateVehicle, edit)).toThrow('олдсонгүй');
});

test('a line is encoded as steps, latitude first', () => {
  const points = [
    { lat: 38.5, lng: -120.2 },
    { lat: 40.7, lng: -120.95 },
    { lat: 43.252, lng: -126.453 },
  ];
  // The first point is encoded in full, as 3850000 and -12020000. The second is encoded as its
  // difference from the first, 220000 and -75000.
  expect(encodePolyline(points)).toBe('_p~iF~ps|U_ulLnnqC_mqNvxq`@');
});
