import { cellsAround } from './marquee-window';

const listOf = (count: number) => Array.from({ length: count }, (_, index) => index);

test('a short list is drawn whole', () => {
  expect(cellsAround(listOf(8), 3, 5).map(({ position }) => position)).toEqual(listOf(24));
});

test.each([0, 500, 998, 1003, -2])(
  'of 1,000 items at cell %i, few are drawn: those in view, in their places, in every lap',
  (first) => {
    const cells = cellsAround(listOf(1000), 3, first);
    expect(cells.length).toBeLessThan(70);

    let place = -1;
    const itemAt = new Map(cells.map(({ item, skipped }) => [(place += skipped + 1), item]));
    for (const lap of [0, 1000]) {
      const inView = listOf(4).map((cell) => lap + ((first + 1000) % 1000) + cell);
      expect(inView.map((at) => itemAt.get(at))).toEqual(inView.map((at) => at % 1000));
    }
  },
);
