import type { Rect } from '@/core/measure-view';

import { createTour, type TourView } from './create-tour';
import { cardPosition } from './tour-geometry';

const RECT: Rect = { x: 20, y: 100, width: 200, height: 50 };
const measured = () => new Promise((resolve) => setImmediate(resolve));

function setUp(...steps: [name: string, order: number, rect?: Rect | null][]) {
  const shown: { view: TourView | null } = { view: null };
  const tour = createTour((view) => (shown.view = view));
  const releases = steps.map(([name, order, rect = RECT]) =>
    tour.controls.register({ name, order, text: `${name}${order}`, measure: async () => rect }),
  );
  return { tour, shown, releases, onDone: jest.fn() };
}

describe('a tour', () => {
  test('walks the latest step of each name in order, then reports the choice', async () => {
    const { tour, shown, releases, onDone } = setUp(['b', 9], ['a', 1], ['b', 2]);
    releases[0]?.();

    tour.controls.start(onDone);
    await measured();
    expect(shown.view).toMatchObject({ index: 0, total: 2, text: 'a1', neverAgain: true });

    tour.toggleNeverAgain();
    tour.next();
    await measured();
    expect(shown.view).toMatchObject({ index: 1, text: 'b2', neverAgain: false });

    tour.next();
    tour.next();
    await measured();
    expect(shown.view).toBeNull();
    expect(onDone.mock.calls).toEqual([[false]]);
  });

  test.each([
    ['first step ends it silently', null, RECT, []],
    ['later step finishes it', RECT, null, [[true]]],
  ])('an unmeasurable %s', async (_, first, second, calls) => {
    const { tour, shown, onDone } = setUp(['a', 1, first], ['b', 2, second]);

    tour.controls.start(onDone);
    await measured();
    tour.next();
    await measured();

    expect(shown.view).toBeNull();
    expect(onDone.mock.calls).toEqual(calls);
  });

  test('ignores a measurement that arrives after it was stopped', async () => {
    const { tour, shown, onDone } = setUp(['a', 1]);

    tour.controls.start(onDone);
    tour.controls.stop();
    await measured();

    expect(shown.view).toBeNull();
    expect(onDone).not.toHaveBeenCalled();
  });
});

test.each([
  ['under the target where it fits', RECT, 360, { top: 168, left: 16 }],
  ['above a low target', { ...RECT, y: 600 }, 360, { top: 432, left: 16 }],
  ['inside the safe area', { ...RECT, height: 600 }, 360, { top: 36, left: 16 }],
  ['in view, for a target below the fold', { ...RECT, y: 1200 }, 360, { top: 622 }],
  ['no wider than a sheet', RECT, 1000, { top: 168, left: 240 }],
])('the card stands %s', (_, target, width, position) => {
  expect(cardPosition(target, 150, { width, height: 800 }, { top: 24, bottom: 16 })).toMatchObject(
    position,
  );
});
