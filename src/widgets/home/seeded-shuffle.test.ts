import { seededShuffle } from './seeded-shuffle';

test('the order follows from the seed alone, and nothing is lost', () => {
  const items = Object.freeze([...'abcdefgh'].map((id) => ({ id })));
  const order = (seed: number) => seededShuffle(items, seed).map(({ id }) => id);

  expect(order(0.25)).toEqual(order(0.25));
  expect(order(0.25)).not.toEqual(order(0.75));
  expect(order(0.25).sort().join('')).toBe('abcdefgh');
});
