import { useSyncExternalStore } from 'react';

/** A press this soon after the screen has changed was aimed at what stood there before. */
export const AIM_MS = 500;

/**
 * How many running writes keep the user from leaving the page, how many from any press, and how many
 * changes are too recent for a finger to have aimed at what they brought.
 */
const holds = { page: 0, screen: 0, finger: 0 };
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function change(kind: keyof typeof holds, by: number) {
  holds[kind] += by;
  listeners.forEach((listener) => listener());
}

/**
 * Keeps a finger from pressing anything for a moment, since other things have come to lie under it.
 * A keyboard and a screen reader press what they have focused, wherever it lies.
 */
export function holdFinger(ms = AIM_MS) {
  change('finger', 1);
  setTimeout(change, ms, 'finger', -1);
}

const holder = (kind: 'page' | 'screen') =>
  async function hold<Result>(work: () => Promise<Result>): Promise<Result> {
    const turn = (by: number) => {
      if (kind === 'screen') holdFinger();
      change(kind, by);
    };
    turn(1);
    try {
      return await work();
    } finally {
      turn(-1);
    }
  };

/**
 * Keeps the user on the screen, and every press from it, until a call has ended: links, tapped
 * messages and the back key wait. The work must end by itself, so it may wait for no user. What the
 * answer brings takes no press for the first half second.
 */
export const holdScreen = holder('screen');

/** Keeps the user on the page, whose other rows and buttons still work. */
export const holdPage = holder('page');

export const isScreenHeld = () => holds.screen > 0;
export const isPageHeld = () => holds.page > 0 || isScreenHeld();

export const useScreenHeld = () => useSyncExternalStore(subscribe, isScreenHeld);
export const usePageHeld = () => useSyncExternalStore(subscribe, isPageHeld);
export const useFingerHeld = () => useSyncExternalStore(subscribe, () => holds.finger > 0);

/** Moves the user elsewhere: at once, or when nothing holds the page any more. */
export function whenReleased(move: () => void) {
  if (!isPageHeld()) return move();
  const stop = subscribe(() => {
    if (isPageHeld()) return;
    stop();
    // What the write itself opens comes first.
    setTimeout(() => whenReleased(move));
  });
}

/** Resolves when nothing holds the page, for what opens without a press. */
export const released = () => new Promise<void>((resolve) => whenReleased(resolve));
