import { creditedMnt } from './commission';

test.each([
  [10_000, 9_500],
  [12_750, 12_113],
  [10, 10],
  [11, 10],
])('of %d the producer receives %d', (totalMnt, credit) => {
  expect(creditedMnt(totalMnt)).toBe(credit);
});
