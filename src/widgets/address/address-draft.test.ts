import {
  addressOf,
  chosen,
  draftOf,
  marked,
  typed,
  withArea,
  withCoordinates,
  type AddressDraft,
} from './address-draft';

const HOME = { formatted: 'Сансар', lat: 47.92, lng: 106.94 };
const ZAISAN = { formatted: 'Зайсан, Хан-Уул', lat: 47.88, lng: 106.91 };
const POINT = { lat: 47.5, lng: 106.5 };

type Step = (draft: AddressDraft) => AddressDraft;
const search =
  (text: string): Step =>
  (draft) =>
    typed(draft, text, true);
const write =
  (text: string): Step =>
  (draft) =>
    typed(draft, text, false);
const choose: Step = (draft) => chosen(draft, ZAISAN);
const tap: Step = (draft) => marked(draft, POINT, 'Байршил');
const enterLat = (lat: string): Step => {
  return (draft) => withCoordinates(draft, { lat, lng: '106.5' }, 'Байршил');
};
const chooseAimag: Step = (draft) => withArea(draft, { aimagKey: 'TUV' });

const after = (value: typeof HOME | null, steps: Step[]) =>
  steps.reduce((draft, step) => step(draft), draftOf(value));

test.each([
  ['with nothing picked, a text is a search', null, [write('Зайсан')]],
  ['a search does not lead to the place before it', HOME, [search('Зайсан')]],
  ['an emptied text is no address', HOME, [write('')]],
])('%s', (_, value, steps) => {
  expect(addressOf(after(value, steps))).toBeNull();
});

test.each([
  ['what the form fills in counts', [], HOME],
  ['a search that is taken back leaves the place', [search('Сан'), search('Сансар ')], HOME],
  ['a new name keeps the point', [write(''), write('Гэр ')], { ...HOME, formatted: 'Гэр' }],
  ['a suggestion brings its point and area', [search('З'), choose], { ...ZAISAN, district: 'HUD' }],
  ['an area chosen by hand stays', [chooseAimag, choose], { ...ZAISAN, aimag: 'Төв' }],
  [
    'a marked point does not take the name of the place before it',
    [tap],
    { ...POINT, formatted: 'Байршил (47.50000, 106.50000)' },
  ],
  [
    'a marked point takes what was typed in search of it',
    [search('Манай байр'), tap, tap],
    { ...POINT, formatted: 'Манай байр' },
  ],
  ['coordinates count while they are typed', [enterLat('47.'), enterLat('47.5')], POINT],
  ['half of the coordinates changes nothing', [enterLat('')], HOME],
])('%s', (_, steps, address) => {
  expect(addressOf(after(HOME, steps))).toMatchObject(address);
});

test.each([
  ['typing', write('Гэр')],
  ['a suggestion', choose],
  ['coordinates', enterLat('47.6')],
])('%s overtakes the lookup of a name', (_, step) => {
  expect(after(HOME, [tap]).naming).toBe('running');
  expect(after(HOME, [tap, step]).naming).toBeUndefined();
});
