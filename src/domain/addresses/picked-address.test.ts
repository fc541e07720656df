import {
  areaNamedIn,
  editableAddress,
  isGeographyComplete,
  pickedAddress,
  typedPoint,
} from './picked-address';

const PLACE = { formatted: 'Гэр', lat: 47.9, lng: 106.9 };
const SANSAR = { aimagKey: 'UB', district: 'BZD', khoroo: 40 };

test.each([
  [null, false],
  [{ district: 'BZD', khoroo: 4 }, false],
  [{ aimagKey: 'UB', district: 'BZD', soum: 'Лүн' }, false],
  [{ aimagKey: 'TUV', district: 'BZD', khoroo: 4 }, false],
  [SANSAR, true],
  [{ aimagKey: 'TUV', soum: 'Лүн' }, true],
])('the area %j is complete: %s', (area, complete) => {
  expect(isGeographyComplete(area)).toBe(complete);
});

test.each([
  ['UB', { aimagKey: 'UB', aimag: 'Улаанбаатар', district: 'BZD', khoroo: 40 }],
  ['TUV', { aimagKey: 'TUV', aimag: 'Төв', soum: 'Лүн' }],
  [undefined, {}],
])('a value in %s carries only the parts of that area', (aimagKey, parts) => {
  const choice = { ...SANSAR, soum: 'Лүн', detail: '  ', aimagKey };
  expect(pickedAddress(PLACE, choice)).toStrictEqual({ ...PLACE, ...parts });
});

test.each([
  ['Сансар, Баянзүрх', SANSAR, SANSAR],
  ['Налайх', SANSAR, { aimagKey: 'UB', district: 'NLH' }],
  ['Төв цэнгэлдэх, Улаанбаатар', SANSAR, { aimagKey: 'UB' }],
  ['Зуунмод, Төв, Монгол улс', SANSAR, { aimagKey: 'TUV' }],
  ['Булган, Ховд аймаг', SANSAR, { aimagKey: 'HOV' }],
  ['Баянгол, Сэлэнгэ', SANSAR, { aimagKey: 'SEL' }],
  ['Лүн, Төв', { aimagKey: 'TUV', soum: 'Лүн' }, { aimagKey: 'TUV', soum: 'Лүн' }],
  ['Сүхбаатар', { aimagKey: 'TUV', soum: 'Лүн' }, { aimagKey: 'UB', district: 'SBD' }],
  ['12-р байр', { ...SANSAR, detail: '4 тоот' }, { detail: '4 тоот' }],
])('a place called "%s" leaves nothing of another area', (name, before, after) => {
  expect(areaNamedIn(name, before)).toEqual(after);
});

test('a saved address opens with its area chosen, also outside the capital', () => {
  expect(editableAddress({ ...PLACE, district: 'BZD', khoroo: 40 })).toMatchObject(SANSAR);
  expect(editableAddress({ ...PLACE, aimag: 'Төв', soum: 'Лүн' })).toMatchObject({
    aimagKey: 'TUV',
    soum: 'Лүн',
  });
  expect(editableAddress({ formatted: 'Цэггүй' })).toBeNull();
});

test.each([
  [' 47.9 ', '106.9', { lat: 47.9, lng: 106.9 }],
  ['47,8843', '106,9', { lat: 47.8843, lng: 106.9 }],
  ['47,', '106.9', { lat: 47, lng: 106.9 }],
  ['-90', '0', { lat: -90, lng: 0 }],
  ['47.9', ' ', null],
  ['abc', '106.9', null],
  ['106.9', '47.9', null],
  ['47.9', '181', null],
])('coordinates "%s", "%s" give %j', (lat, lng, point) => {
  expect(typedPoint({ lat, lng })).toEqual(point);
});
