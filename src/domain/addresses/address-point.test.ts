import { addressPoint } from './address-point';

const location = { latitude: 47.9, longitude: 106.8 };

test.each([
  ['its own pair first', { lat: 48, lng: 107, location }, { lat: 48, lng: 107 }],
  ['its location without a pair', { location }, { lat: 47.9, lng: 106.8 }],
  ['its location with half a pair', { lat: 48, location }, { lat: 47.9, lng: 106.8 }],
  ['nothing without either', { formatted: 'Сансар' }, null],
])('an address gives %s', (_, address, point) => {
  expect(addressPoint(address)).toEqual(point);
});
