import { cleanQuantity, stepQuantity } from './selections';

test.each([
  ['1.2.3', '1.23'],
  ['1..5', '1.5'],
  ['3,5', '3.5'],
  ['12a', '12'],
  ['.5', '.5'],
])('typing "%s" leaves "%s"', (typed, kept) => {
  expect(cleanQuantity(typed)).toBe(kept);
});

test.each([
  ['', 1, '1'],
  ['.', 1, '1'],
  ['2.25', 1, '3.3'],
  ['1.1', -1, '0.1'],
  ['1', -1, ''],
  ['0.5', -1, ''],
] as const)('"%s" stepped by %i is "%s"', (text, step, next) => {
  expect(stepQuantity(text, step)).toBe(next);
});
