import { DAY_MS } from '@/core/format/calendar';

import { collectionSessionRecord, type CollectionSession } from './records';
import { buildReport, INITIAL_REPORT_FILTER, placeOptions, type ReportFilter } from './report';

const NOW = Date.UTC(2025, 5, 1);
const CUTOFF = NOW - 30 * DAY_MS;

const line = (qty: number, amountMnt: number) => ({ name: '', unit: 'kg', qty, amountMnt });
const session = (schoolId: string, fields: Partial<CollectionSession>) => ({
  ...collectionSessionRecord.read('id', { schoolId, districtName: 'Сүхбаатар' }),
  ...fields,
});

const SESSIONS = [
  session('first', {
    districtKey: 'SBD',
    startedAt: new Date(NOW),
    childCount: 2,
    handinCount: 3,
    totalAmountMnt: 900,
    totalPoints: 9,
    khoroo: '6',
    itemTotals: { glass: line(1, 100), paper: line(4, 800) },
  }),
  session('at-cutoff', {
    startedAt: new Date(CUTOFF),
    childCount: 1,
    handinCount: 1,
    totalAmountMnt: 1000,
    itemTotals: { cans: line(1, 800), glass: line(2, 200) },
  }),
  session('too-old', { districtKey: 'SBD', startedAt: new Date(CUTOFF - 1), totalAmountMnt: 5 }),
  session('undated', { districtKey: 'BZD', districtName: 'Баянзүрх' }),
];

const report = (filter: Partial<ReportFilter> = {}) =>
  buildReport(SESSIONS, { ...INITIAL_REPORT_FILTER, ...filter }, NOW);
const amounts = (rows: { id: string; amountMnt: number }[]) =>
  rows.map(({ id, amountMnt }) => `${id} ${amountMnt}`);

test('the period keeps its first moment and undated sessions; ties stay as first met', () => {
  const { schools, items, ...figures } = report();
  expect(figures).toEqual({ cash: 1900, children: 3, handins: 4, points: 9, sessions: 2 });
  expect(schools.map(({ place }) => place)).toEqual([
    'Сүхбаатар',
    'Сүхбаатар, 6-р хороо',
    'Баянзүрх',
  ]);
  expect(amounts(schools)).toEqual(['at-cutoff 1000', 'first 900', 'undated 0']);
  expect(amounts(items)).toEqual(['paper 800', 'cans 800', 'glass 300']);
  expect(items[2]?.qty).toBe(3);
});

test('an item narrows the cash and drops sessions without it, but counts the others whole', () => {
  const { schools, items, ...figures } = report({ itemId: 'paper' });
  expect(figures).toEqual({ cash: 800, children: 2, handins: 3, points: 9, sessions: 1 });
  expect([amounts(schools), amounts(items)]).toEqual([['first 800'], ['paper 800']]);
});

test('a district is known by its key, else by its name, and its schools by any period', () => {
  const { districts, schools } = placeOptions(SESSIONS, 'SBD');
  expect(districts.map(({ id }) => id)).toEqual(['SBD', 'Сүхбаатар', 'BZD']);
  expect(schools.map(({ id }) => id)).toEqual(['first', 'too-old']);
  expect(report({ district: 'Сүхбаатар' }).cash).toBe(1000);
  expect(report({ schoolId: 'first' }).cash).toBe(900);
});
