import { Animated, Easing } from 'react-native';

import { useNativeDriver } from '@/core/device/native-driver';

const UNITS_PER_SECOND = 26;
const RESUME_DELAY_MS = 2000;

/** Moves a row that repeats itself to the left for ever, giving way to the user's own scrolling. */
export function createMarqueeLoop() {
  const shift = new Animated.Value(0);
  /** The width after which the row repeats; 0 while the loop is off. */
  let loopWidth = 0;
  let offset = 0;
  let scrolled = 0;
  let lapStartedAt = 0;
  let held = false;
  let running: Animated.CompositeAnimation | undefined;
  let resumeTimer: ReturnType<typeof setTimeout> | undefined;

  function run() {
    if (loopWidth === 0 || held || running) return;
    // The same picture as now, but within the first copy, however far the user has scrolled.
    const from = ((((scrolled + offset) % loopWidth) + loopWidth) % loopWidth) - scrolled;
    const to = from + loopWidth;
    offset = from;
    lapStartedAt = Date.now();
    shift.setValue(-from);

    const lap = Animated.timing(shift, {
      toValue: -to,
      duration: (loopWidth / UNITS_PER_SECOND) * 1000,
      easing: Easing.linear,
      useNativeDriver,
      isInteraction: false,
    });
    running = lap;
    lap.start(({ finished }) => {
      if (running !== lap) return;
      running = undefined;
      if (!finished) return;
      offset = to;
      run();
    });
  }

  function pause() {
    if (!running) return;
    running = undefined;
    shift.stopAnimation((value) => (offset = -value));
  }

  const cancelResume = () => clearTimeout(resumeTimer);

  return {
    shift,
    cancelResume,
    /** Goes on from where it last stopped, and returns what stops it again. */
    start(width: number) {
      loopWidth = width;
      run();
      return () => {
        loopWidth = 0;
        pause();
      };
    },
    /** How far the row has moved by itself. By the clock: the native driver does not report it. */
    drift: () => offset + (running ? ((Date.now() - lapStartedAt) / 1000) * UNITS_PER_SECOND : 0),
    scrolledTo(x: number) {
      scrolled = x;
    },
    hold() {
      cancelResume();
      held = true;
      pause();
    },
    release() {
      cancelResume();
      resumeTimer = setTimeout(() => {
        held = false;
        run();
      }, RESUME_DELAY_MS);
    },
  };
}
