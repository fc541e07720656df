import { Platform } from 'react-native';

const LOOP_WIDTH = 260;

// Only the script driver, which a browser uses, moves a value that a test can watch.
jest.replaceProperty(Platform, 'OS', 'web');
const { createMarqueeLoop } = jest.requireActual<typeof import('./marquee-loop')>('./marquee-loop');

function startedLoop() {
  const loop = createMarqueeLoop();
  let shift = 0;
  loop.shift.addListener(({ value }) => (shift = value));
  const after = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    return -shift;
  };
  return { loop, after, stop: loop.start(LOOP_WIDTH) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.clearAllTimers());

test('it drifts 26 a second, starts over after a lap, and goes on from where it was stopped', () => {
  const { loop, after, stop } = startedLoop();
  expect(after(5)).toBeCloseTo(130, 0);
  expect(after(6)).toBeCloseTo(26, 0);
  expect(loop.drift()).toBeCloseTo(26, 0);

  stop();
  expect(after(3)).toBeCloseTo(26, 0);
  loop.start(LOOP_WIDTH);
  expect(after(1)).toBeCloseTo(52, 0);
});

test('it waits two seconds after the last touch, then moves on from where the user scrolled', () => {
  const { loop, after } = startedLoop();
  after(1);
  loop.hold();
  loop.release();
  after(1.5);
  loop.hold();
  loop.scrolledTo(300);
  loop.release();
  expect(after(1.9)).toBeCloseTo(26, 0);

  // One lap back shows the same items, and leaves a full copy of them still to come.
  expect(after(1.1)).toBeCloseTo(52 - LOOP_WIDTH, 0);
});
