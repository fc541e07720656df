import { useSyncExternalStore } from 'react';

/** A tap this soon after a window has closed is the second one on the button that closed it. */
const SECOND_TAP_MS = 300;

const listeners = new Set<() => void>();
let closings = 0;

function count(by: number) {
  closings += by;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Called as a window closes. */
export function noteClosing() {
  count(1);
  setTimeout(count, SECOND_TAP_MS, -1);
}

/** Whether a tap may still have been meant for a window that has gone. */
export const useJustClosed = () => useSyncExternalStore(subscribe, () => closings > 0);
