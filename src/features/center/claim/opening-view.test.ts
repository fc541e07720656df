import { openingView } from './opening-view';

const PLACE = { lat: 47, lng: 106 };
const KM_PER_DEGREE = 111.195;

test.each([
  [0, 15],
  [1, 14.44],
  [100, 7.8],
  [500, 6],
])('with the buying point %d km away the map opens midway at zoom %d', (km, zoom) => {
  const north = km / KM_PER_DEGREE;
  expect(openingView(PLACE, { lat: 47 + north, lng: 106 })).toEqual({
    center: [106, expect.closeTo(47 + north / 2)],
    zoom: expect.closeTo(zoom),
  });
});

test('without a saved address the map opens on the order', () => {
  expect(openingView(PLACE, null)).toEqual({ center: [106, 47], zoom: 14 });
});
