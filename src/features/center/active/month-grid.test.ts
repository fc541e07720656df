import { monthCells, startOfMonth } from './month-grid';

test.each([
  ['begins on a Sunday', startOfMonth(new Date(2024, 8, 30)), 0, 30],
  ['begins on a Saturday', startOfMonth(new Date(2024, 4, 31), 1), 6, 30],
  ['has a leap day', startOfMonth(new Date(2024, 2, 31), -1), 4, 29],
])('a month that %s', (_, month, blanks, days) => {
  expect(monthCells(month).map((date) => date?.getDate())).toEqual([
    ...Array.from({ length: blanks }),
    ...Array.from({ length: days }, (_day, index) => index + 1),
  ]);
});
