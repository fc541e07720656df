import { creditedMnt } from './commission';

test.each([
  [10_000, 0.04, 9_500],
  [12_750, 0.04, 12_113],
  [10, 0.04, 10],
  [11, 0.04, 10],
  [180_000, 0.07, 165_600],
])('of %d at the rate %d the producer receives %d', (totalMnt, platformFeeRate, credit) => {
  expect(creditedMnt(totalMnt, platformFeeRate)).toBe(credit);
});
