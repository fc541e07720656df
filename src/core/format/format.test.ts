import { TRANSLATORS } from '@/core/language/translate';

import { compareMn } from './collator';
import { dayLabel, groupByDay, monthsPresent } from './day-groups';
import { initialsOf } from './initials';
import { fmtMnt } from './numbers';
import { cleanPhoneInput, isValidPhone, normalizePhone } from './phone';
import { formatPricePerUnit } from './units';

const { mn, en } = TRANSLATORS;
const at = (local: string) => new Date(local).getTime();

test.each([
  [10_000, '₮ 10,000'],
  [2500.5, '₮ 2,501'],
  [-2500.5, '₮ -2,500'],
  [-0.4, '₮ 0'],
])('%d shows as %s', (amount, shown) => {
  expect(fmtMnt(amount)).toBe(shown);
});

test.each([
  ['+976 9911-2233', '99112233'],
  ['97612345', '97612345'],
  ['123456789', '23456789'],
  ['97612', '97612'],
  [undefined, ''],
])('the phone number %p is %p', (stored, national) => {
  expect(normalizePhone(stored)).toBe(national);
});

test('a typed phone number is eight digits, without the country code', () => {
  expect(['+976 8055 4433', '976112233'].map(cleanPhoneInput)).toEqual(['80554433', '97611223']);
  expect(cleanPhoneInput('99-11-22-33-44')).toBe('99112233');
  expect(['9911 2233', '+976 99112233', '9911223'].map(isValidPhone)).toEqual([true, false, false]);
});

test.each([
  ['2024-03-20T00:00', 'Өнөөдөр', 'Today'],
  ['2024-03-19T23:59', 'Өчигдөр', 'Yesterday'],
  ['2024-03-15T12:00', '3 сарын 15, Баасан', '3 / 15, Fri'],
  ['2023-03-15T12:00', '2023 оны 3 сарын 15', '3 / 15, 2023'],
])('on 20 March 2024, %s is headed "%s"', (time, mongolian, english) => {
  const now = new Date('2024-03-20T08:00');
  expect([mn, en].map((t) => dayLabel(at(time), t, now))).toEqual([mongolian, english]);
});

test('history rows group by local day and count by month, newest first', () => {
  const rows = ['2024-01-01T00:10', '2023-12-31T23:50', '2023-12-31T00:10'];
  expect(groupByDay(rows, at, mn).map((day) => [day.key, day.rows.length])).toEqual([
    ['2024-01-01', 1],
    ['2023-12-31', 2],
  ]);
  expect(monthsPresent(rows, at, en).map((month) => month.label)).toEqual([
    'January 2024 (1)',
    'December 2023 (2)',
  ]);
});

test('names sort by the Mongolian alphabet', () => {
  expect(['Шил', 'Өнгөт', 'Пластик', 'Оймс'].sort(compareMn)).toEqual([
    'Оймс',
    'Өнгөт',
    'Пластик',
    'Шил',
  ]);
});

test('a unit price is grouped, and a missing one is a dash', () => {
  expect([1200, 0, null].map((price) => formatPricePerUnit(price, 'kg'))).toEqual([
    '1,200₮/кг',
    '0₮/кг',
    '—₮/кг',
  ]);
});

test.each([
  [undefined, '?'],
  ['  ', '?'],
  ['б', 'Б'],
  ['сарнай', 'СА'],
  [' нарлаг  өргөө СӨХ', 'НӨ'],
  ['🌿 эко', '🌿Э'],
])('the initials of %j are %s', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
