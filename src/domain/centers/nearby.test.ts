import { distanceKm } from '@/core/geo';

import { acceptingAny, nearbyCacheName, nearestCenters } from './nearby';
import { centerRecord } from './records';

const ORIGIN = { lat: 47.9, lng: 106.9 };
const EDGE = { lat: 47.95, lng: 106.9 };

const center = (id: string, address: object, acceptedMaterials?: string[]) =>
  centerRecord.read(id, { address, acceptedMaterials });
const idsOf = (rows: readonly { centerId: string }[]) => rows.map((row) => row.centerId);

test('lists each placed point within the radius once, nearest first, the edge included', () => {
  const found = [
    center('edge', EDGE),
    center('beyond', { lat: 47.9501, lng: 106.9 }),
    center('near', { lat: 47.91, lng: 106.9 }),
    center('as-text', { lat: '47.9', lng: 106.9 }),
    center('swapped', { lat: 106.9, lng: 47.9 }),
    center('edge', EDGE),
  ];
  expect(idsOf(nearestCenters(found, ORIGIN, distanceKm(EDGE, ORIGIN)))).toEqual(['near', 'edge']);
});

test.each([
  [[], ['a', 'b', 'c']],
  [
    ['glass', 'metal'],
    ['a', 'b'],
  ],
  [['wood'], []],
])('the filter %j keeps %j', (materialIds, kept) => {
  const found = [
    center('a', ORIGIN, ['glass']),
    center('b', ORIGIN, ['paper', 'metal']),
    center('c', ORIGIN),
  ];
  expect(idsOf(acceptingAny(nearestCenters(found, ORIGIN, 1), materialIds))).toEqual(kept);
});

test('the cache name rounds the position', () => {
  expect(nearbyCacheName({ lat: 47.91842, lng: 106.91755 }, 15)).toBe('centers.47.92|106.92|15');
});
