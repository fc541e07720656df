import { Linking } from 'react-native';

import { settings } from '@/settings';

import {
  openDirections,
  openInGoogleMaps,
  openPlaceInMaps,
  openRouteInMaps,
  routeStopsOmitted,
} from './maps-links';

const openURL = jest.spyOn(Linking, 'openURL');
const SEARCH = `${settings.mapsUrl}/maps/search/?api=1&query=`;
const driveTo = (destination: string) =>
  `${settings.mapsUrl}/maps/dir/?api=1&destination=${destination}&travelmode=driving`;
const stops = (count: number) => Array.from({ length: count }, (_, lat) => ({ lat, lng: 9 }));
const NINE_WAYPOINTS = stops(9)
  .map(({ lat }) => `${lat}%2C9`)
  .join('%7C');

beforeEach(() => openURL.mockReset());

test.each([
  [
    'a search',
    () => openInGoogleMaps(47.9, 106, 'Я &'),
    [`${SEARCH}%D0%AF%20%26&center=47.9,106`, `${SEARCH}47.9,106`],
  ],
  ['directions', () => openDirections(47.9, 106, 'Я'), [driveTo('%D0%AF'), driveTo('47.9,106')]],
  [
    'a named place',
    () => openPlaceInMaps(1, -2, 'a (b)'),
    ['geo:1,-2?q=1,-2(a%20(b))', `${SEARCH}1,-2`],
  ],
  ['a bare place', () => openPlaceInMaps(1, 2, ''), ['geo:1,2?q=1,2', `${SEARCH}1,2`]],
  ['no stops', () => openRouteInMaps([]), []],
  ['one stop', () => openRouteInMaps(stops(1)), [driveTo('0,9'), driveTo('0,9')]],
  [
    'twelve stops',
    () => openRouteInMaps(stops(12)),
    [driveTo(`9,9&waypoints=${NINE_WAYPOINTS}`), driveTo('9,9')],
  ],
])('%s: tries each link in turn and fails silently', async (_, open, links) => {
  openURL.mockRejectedValue(new Error('no app'));
  await open();
  expect(openURL.mock.calls.flat()).toEqual(links);
});

test('the first link that opens ends the attempt', async () => {
  await openPlaceInMaps(1, 2);
  expect(openURL).toHaveBeenCalledTimes(1);
});

test('a route link leaves out the stops beyond the tenth', () => {
  expect([3, 10, 12].map(routeStopsOmitted)).toEqual([0, 0, 2]);
});
