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
const UNNAMED = { ...POINT, formatted: 'Байршил (47.50000, 106.50000)' };

type Step = (draft: AddressDraft) => AddressDraft;
const type =
  (text: string): Step =>
  (draft) => ({ ...draft, text });
const choose: Step = (draft) => chosen(draft, ZAISAN);
const tap: Step = (draft) => marked(draft, POINT, 'Байршил');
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

const after = (steps: Step[], value: typeof HOME | null = { ...HOME, ...HOME_AREA }) =>
  steps.reduce((draft, step) => step(draft), draftOf(value));

test.each([
  ['with nothing picked', [type('Зайсан толгой, 24-р байр')], null],
  ['over a saved address', [type('Зайсан толгой, 24-р байр')], HOME],
  ['over a place from the list', [choose, type('Сансар')], HOME],
  ["over the device's position", [locate, type('Зайсан'), nameIs('Лүн, Төв')], HOME],
  ['by emptying the box', [type('')], HOME],
  ['by emptying the box of a marked point', [tap, type(' ')], HOME],
])('what is typed leads nowhere: %s', (_, steps, value) => {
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
  ['a marked point counts before its name is known', [tap], { ...UNNAMED, ...HOME_AREA }],
  ['and takes the name that is found', [tap, nameIs('Лүн, Төв')], { ...POINT, aimag: 'Төв' }],
  [
    'what was typed names a marked point, wherever it is moved',
    [type('Манай байр '), tap, nameIs('Лүн, Төв'), tap],
    { ...POINT, formatted: 'Манай байр' },
  ],
  [
    'and so does what is typed afterwards',
    [tap, type('Манай байр'), nameIs('Лүн, Төв')],
    { ...POINT, formatted: 'Манай байр', aimag: 'Төв' },
  ],
  ['but never the position of the device', [type('Зайсан'), locate], UNNAMED],
  ['coordinates count while they are typed', [enterLat('47.'), enterLat('47.5')], UNNAMED],
  ['half of the coordinates changes nothing', [enterLat('')], HOME],
])('%s', (_, steps, address) => {
  expect(addressOf(after(steps))).toMatchObject(address);
});

test('a point without a name does not keep the area of the place before it', () => {
  expect(addressOf(after([tap, nameless]))).toEqual(UNNAMED);
});

test('a place from the list overtakes the lookup of a name', () => {
  expect(after([tap]).naming).toBe('running');
  expect(after([tap, choose]).naming).toBeUndefined();
});
