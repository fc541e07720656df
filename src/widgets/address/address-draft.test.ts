import type { PickedAddress } from '@/domain/addresses/picked-address';

import {
  addressOf,
  chosen,
  draftOf,
  kept,
  located,
  marked,
  named,
  withArea,
  withCoordinates,
  type AddressDraft,
} from './address-draft';

const HOME = { formatted: 'Сансар, Баянзүрх', lat: 47.92, lng: 106.94 };
const HOME_AREA = { aimagKey: 'UB', district: 'BZD', khoroo: 4 };
const ZAISAN = { formatted: 'Зайсан, Хан-Уул', lat: 47.88, lng: 106.91 };
const POINT = { lat: 47.5, lng: 106.5 };
const GATE = { lat: 47.921, lng: 106.941 };
const UNNAMED = { ...POINT, formatted: 'Байршил (47.50000, 106.50000)' };

type Step = (draft: AddressDraft) => AddressDraft;
const type =
  (typed: string): Step =>
  (draft) => ({ ...draft, typed });
const choose: Step = (draft) => chosen(draft, ZAISAN);
const tap: Step = (draft) => marked(draft, POINT, 'Байршил');
const tapGate: Step = (draft) => marked(draft, GATE, 'Байршил');
const locate: Step = (draft) => located(draft, POINT, 'Байршил');
const nameIs =
  (formatted: string): Step =>
  (draft) =>
    named(draft, { ...POINT, formatted });
const nameless: Step = (draft) => named(draft, null);
const enterLat =
  (lat: string): Step =>
  (draft) =>
    withCoordinates(draft, { lat, lng: '106.5' }, 'Байршил');
const chooseAimag: Step = (draft) => withArea(draft, { aimagKey: 'TUV' });
const chooseKhoroo: Step = (draft) => withArea(draft, { khoroo: 5 });
const enterDetail: Step = (draft) => withArea(draft, { detail: '7 тоот' });

const after = (steps: Step[], value: PickedAddress | null = { ...HOME, ...HOME_AREA }) =>
  steps.reduce((draft, step) => step(draft), draftOf(value));

test.each([
  ['with nothing picked', [type('Зайсан толгой, 24-р байр')], null],
  ['over a saved address', [type('Зайсан толгой, 24-р байр')], HOME],
  ['over a place from the list', [choose, type('Сансар')], HOME],
  ["over the device's position", [locate, type('Зайсан'), nameIs('Лүн, Төв')], HOME],
  ['by emptying the box', [type('')], HOME],
  ['by emptying the box of a marked point', [tap, nameless, type(' ')], HOME],
  ['by moving to another aimag', [chooseAimag], { ...HOME, ...HOME_AREA }],
  ['or within the district', [chooseKhoroo], { ...HOME, ...HOME_AREA }],
  [
    'also once a search is taken back',
    [type(HOME.formatted), chooseKhoroo],
    { ...HOME, ...HOME_AREA },
  ],
  ['or typed again', [chooseAimag, type(HOME.formatted)], { ...HOME, ...HOME_AREA }],
])('there is no address without its place: %s', (_, steps, value) => {
  expect(addressOf(after(steps, value))).toBeNull();
});

test.each([
  ['what the form fills in counts', [], { ...HOME, ...HOME_AREA }],
  [
    'a search that is taken back leaves the address as it was',
    [type('Налайх'), type('Сансар, Баянзүрх ')],
    { ...HOME, ...HOME_AREA },
  ],
  [
    'a saved point can be kept under another name',
    [type('Шинэ байр '), kept],
    { ...HOME, ...HOME_AREA, formatted: 'Шинэ байр' },
  ],
  ['or under its own', [type(''), kept], HOME],
  ['a place from the list brings its area', [type('З'), choose], { ...ZAISAN, district: 'HUD' }],
  ['an area chosen by hand stays', [chooseAimag, choose], { ...ZAISAN, aimag: 'Төв' }],
  [
    'a marked point takes the name that is found, wherever it is moved',
    [type('Манай байр'), tap, nameIs('Лүн, Төв'), tap, nameIs('Батсүмбэр, Төв')],
    { ...POINT, formatted: 'Батсүмбэр, Төв', aimag: 'Төв' },
  ],
  [
    'until another is typed for it',
    [tap, type('Манай байр'), nameIs('Лүн, Төв')],
    { ...POINT, formatted: 'Манай байр', aimag: 'Төв' },
  ],
  [
    'without a found name, the address keeps its own and its area',
    [tapGate, nameless],
    { ...GATE, formatted: HOME.formatted, ...HOME_AREA },
  ],
  ['but not for a point far away', [tap, nameless], UNNAMED],
  [
    'or takes what was typed',
    [type('Манай байр '), tap, nameless],
    { ...POINT, formatted: 'Манай байр', aimagKey: 'UB', district: 'BZD' },
  ],
  ['with the area in it', [type('Лүн, Төв'), tap, nameless], { ...POINT, aimag: 'Төв' }],
  ['but not the coordinates of another point', [type('47.9, 106.9'), tap, nameless], UNNAMED],
  [
    'nor a label that was made of them',
    [type(''), enterLat('47.9'), nameless, tap, nameless],
    UNNAMED,
  ],
  ['a search never names the position of the device', [type('Зайсан'), locate, nameless], UNNAMED],
  [
    'another area counts for a place that is picked here',
    [choose, chooseAimag],
    { ...ZAISAN, aimag: 'Төв' },
  ],
  [
    'or kept by pressing its marker',
    [chooseKhoroo, kept],
    { ...HOME, aimagKey: 'UB', district: 'BZD', khoroo: 5 },
  ],
  ['coordinates count while they are typed', [enterLat('47.'), enterLat('47.5'), nameless], POINT],
  ['half of the coordinates changes nothing', [enterLat('')], HOME],
  [
    'nor does a field that is emptied digit by digit',
    [enterLat('47'), enterLat('4'), nameless, enterLat('')],
    { ...HOME, ...HOME_AREA },
  ],
  [
    'and a correction keeps the area, whatever its first digits mean',
    [
      (draft) => withCoordinates(draft, { lat: '4', lng: '106.94' }, 'Байршил'),
      (draft) => withCoordinates(draft, { lat: '47.921', lng: '106.94' }, 'Байршил'),
      nameless,
    ],
    { lat: 47.921, ...HOME_AREA },
  ],
])('%s', (_, steps, address) => {
  expect(addressOf(after(steps))).toMatchObject(address);
});

test.each([
  ['stays behind when a place from the list is taken', [choose], undefined],
  ['or the position of the device', [locate, nameIs('Лүн, Төв')], undefined],
  ['also after its marker was moved', [tap, nameIs('Лүн, Төв'), choose], undefined],
  ['or a point is tapped after a search', [type('Зайсан'), tap, nameIs('Лүн, Төв')], undefined],
  ['or after emptying the box', [type(''), tap, nameless], undefined],
  ['or a point far away', [tap, nameIs(HOME.formatted)], undefined],
  ['also after a first tap nearby', [tapGate, nameless, tap, nameless], undefined],
  ['goes along to its gate', [tapGate, nameIs(HOME.formatted)], '34 тоот'],
  ['also under another khoroo', [chooseKhoroo, tapGate, nameless], '34 тоот'],
  ['stays under another name', [type('Манай байр'), kept], '34 тоот'],
  ['is replaced by the one of the new place', [type('З'), enterDetail, choose], '7 тоот'],
  ['also by one that was typed before the position', [enterDetail, locate, nameless], '7 тоот'],
])('the flat of a saved address %s', (_, steps, detail) => {
  expect(addressOf(after(steps, { ...HOME, ...HOME_AREA, detail: '34 тоот' }))?.detail).toBe(
    detail,
  );
});

test.each([
  ['a place from the list', choose],
  ['the position of the device', (draft: AddressDraft) => nameIs(ZAISAN.formatted)(locate(draft))],
])('the khoroo of a saved address does not follow to %s in the same district', (_, move) => {
  const home = { ...HOME, aimagKey: 'UB', district: 'HUD', khoroo: 4 };
  expect(addressOf(after([move], home))).toMatchObject({ district: 'HUD' });
  expect(addressOf(after([move], home))).not.toHaveProperty('khoroo');
  const chooseKhoroo: Step = (draft) => withArea(draft, { district: 'HUD', khoroo: 11 });
  expect(addressOf(after([chooseKhoroo, move], home))).toHaveProperty('khoroo', 11);
});

test('emptying the box of a new address leaves its khoroo behind too', () => {
  const draft = after([choose, chooseKhoroo, type(''), tap, nameless], null);
  expect(addressOf(draft)).toMatchObject({ district: 'HUD' });
  expect(addressOf(draft)).not.toHaveProperty('khoroo');
});

test('a khoroo that is corrected stays when its place is marked again', () => {
  const draft = after([chooseKhoroo, tapGate, nameIs(HOME.formatted)]);
  expect(addressOf(draft)).toMatchObject({ ...HOME_AREA, khoroo: 5 });
});

test('an address that comes during the typing of coordinates stays until they make a point', () => {
  const typing = enterLat('')(draftOf(null));
  expect(addressOf(enterLat('-')(draftOf(HOME, typing)))).toMatchObject(HOME);
});

test('without a found name, the position of the device takes nothing from the old address', () => {
  expect(addressOf(after([locate, nameless]))).toEqual(UNNAMED);
});

test('nothing goes under a name that is being looked up; a place from the list needs no lookup', () => {
  expect(addressOf(after([tap]))).toBeNull();
  expect(addressOf(after([tap, choose]))).toMatchObject(ZAISAN);
});

test('an area that was chosen before the form filled in its address stays', () => {
  const draft = draftOf({ ...HOME, aimagKey: 'UB' }, after([chooseAimag], null));
  expect(addressOf(draft)).toEqual({ ...HOME, aimagKey: 'TUV', aimag: 'Төв' });
});
