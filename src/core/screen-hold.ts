import { useSyncExternalStore } from 'react';

/** How many running writes keep the user from leaving the page, and how many from any press. */
const holds = { page: 0, screen: 0 };
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const holder = (kind: keyof typeof holds) =>
  async function hold<Result>(work: () => Promise<Result>): Promise<Result> {
    const change = (by: number) => {
      holds[kind] += by;
      listeners.forEach((listener) => listener());
    };
    change(1);
    try {
      return await work();
    } finally {
      change(-1);
    }
  };

/**
 * Keeps the user on the screen, and every press from it, until a call has ended: links, tapped
 * messages and the back key wait. The work must end by itself, so it may wait for no user.
 */
export const holdScreen = holder('screen');

/** Keeps the user on the page, whose other rows and buttons still work. */
export const holdPage = holder('page');

export const isScreenHeld = () => holds.screen > 0;
export const isPageHeld = () => holds.page > 0 || isScreenHeld();

export const useScreenHeld = () => useSyncExternalStore(subscribe, isScreenHeld);
export const usePageHeld = () => useSyncExternalStore(subscribe, isPageHeld);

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
