import { formatWindowDate, nextDateOptions } from './windows';

const LATE_ON_MONDAY = new Date(2024, 11, 30, 23, 50);

test.each([
  ['2024-12-30', 'Өнөөдөр'],
  ['2024-12-31', 'Маргааш'],
  ['2025-01-01', 'Лхагва'],
  ['2025-01-05', 'Ням'],
  ['2025-01-06', '1 сар 6'],
  ['2024-12-29', '12 сар 29'],
  ['2024-00-10', '2024-00-10'],
  ['soon', 'soon'],
  ['', ''],
])('"%s" reads "%s"', (date, label) => {
  expect(formatWindowDate(date, LATE_ON_MONDAY)).toBe(label);
});

test('the offered days start today and cross the end of the year', () => {
  expect(nextDateOptions(3, LATE_ON_MONDAY)).toEqual([
    { value: '2024-12-30', label: 'Өнөөдөр', sub: '12 сар 30' },
    { value: '2024-12-31', label: 'Маргааш', sub: '12 сар 31' },
    { value: '2025-01-01', label: 'Лхагва', sub: '1 сар 1' },
  ]);
});
