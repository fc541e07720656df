import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { sharedState } from './shared-state';

/** A press this soon after something has changed was aimed at what lay there before. */
export const AIM_MS = 500;

/**
 * How many running writes keep the user from leaving the page, how many from any press, and how many
 * changes are too recent for a finger to have aimed at what they brought.
 */
const holds = sharedState({ page: 0, screen: 0, change: 0 });

function count(kind: 'page' | 'screen' | 'change', by: number) {
  const now = holds.get();
  holds.set({ ...now, [kind]: now[kind] + by });
}

/** Says that other things are coming to lie under the finger. Its aim begins once they are drawn. */
export function noteChange(ms = AIM_MS) {
  count('change', 1);
  requestAnimationFrame(() => setTimeout(count, ms, 'change', -1));
}

/** The second tap on a button that closes a window comes within this time. */
const SECOND_TAP_MS = 300;

/** Notes that a window has opened and, later, that it has uncovered what lies beneath. */
export function useWindowChange(open = true) {
  useLayoutEffect(() => {
    if (!open) return;
    noteChange();
    return () => noteChange(SECOND_TAP_MS);
  }, [open]);
}

/**
 * Whether a press was meant for what it has met. A keyboard and a screen reader, which press at no
 * point of the screen, always mean what they have focused.
 */
export const isAimed = (press?: GestureResponderEvent) =>
  holds.get().change === 0 || !press?.nativeEvent?.pageX;

const holder = (kind: 'page' | 'screen') =>
  async function hold<Result>(work: () => Promise<Result>): Promise<Result> {
    count(kind, 1);
    // A cover comes to lie under the finger, and after it whatever the answer brings.
    if (kind === 'screen') noteChange();
    try {
      return await work();
    } finally {
      if (kind === 'screen') noteChange();
      count(kind, -1);
    }
  };

/**
 * Keeps the user on the screen, and every press from it, until a call has ended: links, tapped
 * messages and the back key wait. The work must end by itself, so it may wait for no user.
 */
export const holdScreen = holder('screen');

/** Keeps the user on the page, whose other rows and buttons still work. */
export const holdPage = holder('page');

export const isScreenHeld = () => holds.get().screen > 0;
export const isPageHeld = () => holds.get().page > 0 || isScreenHeld();

export const useScreenHeld = () => holds.use(isScreenHeld);
export const usePageHeld = () => holds.use(isPageHeld);
export const useJustChanged = () => holds.use(({ change }) => change > 0);

/** Moves the user elsewhere: at once, or when nothing holds the page any more. */
export function whenReleased(move: () => void) {
  if (!isPageHeld()) return move();
  const stop = holds.subscribe(() => {
    if (isPageHeld()) return;
    stop();
    // What the write itself opens comes first.
    setTimeout(() => whenReleased(move));
  });
}

/** Resolves when nothing holds the page, for what opens without a press. */
export const released = () => new Promise<void>((resolve) => whenReleased(resolve));
