import { nearestOrders } from './distance';
import { pickupOrderRecord } from './records';

test('orders come nearest first, in either stored form; one without a place is left out', () => {
  const orders = Object.entries({
    far: { latitude: 1, longitude: 0 },
    nowhere: { latitude: '0' },
    near: { lat: 0, lng: 0.1 },
  }).map(([id, location]) => pickupOrderRecord.read(id, { location }));

  const found = nearestOrders(orders, { lat: 0, lng: 0 });
  expect(found.map((order) => [order.orderId, Math.round(order.distanceKm)])).toEqual([
    ['near', 11],
    ['far', 111],
  ]);
});
