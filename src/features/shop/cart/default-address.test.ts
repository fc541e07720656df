import { defaultDeliveryAddress, withDetailAppended } from './default-address';

const home = { formatted: 'Гэр', lat: 47.9, lng: 106.9 };
const work = { formatted: 'Ажил', lat: 47.8, lng: 106.8 };

test.each([
  ['the personal address before the main one', { ...home, khoroo: 3 }, work, home],
  ['the main address without a personal one', null, work, work],
  ['the main address when the personal one has no text', { lat: 1, lng: 2 }, work, work],
  [
    'the building and flat too',
    { ...home, detail: '5-12' },
    work,
    { ...home, formatted: 'Гэр, 5-12' },
  ],
  ['nothing without either', null, null, undefined],
])('delivery defaults to %s', (_, personalAddress, address, expected) => {
  const place = defaultDeliveryAddress({ personalAddress, address });
  expect(place && withDetailAppended(place)).toEqual(expected);
});
