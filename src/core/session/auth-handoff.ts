import { useSyncExternalStore } from 'react';

const holds = new Set<symbol>();
const listeners = new Set<() => void>();

function announce() {
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const isHeld = () => holds.size > 0;

/** Keeps the root gate from moving a freshly signed-in user until the returned release is called. */
export function beginAuthHandoff(): () => void {
  const hold = Symbol('auth hand-off');
  holds.add(hold);
  announce();
  return () => {
    if (holds.delete(hold)) announce();
  };
}

/** True while a sign-in or sign-up flow has yet to finish. */
export function useAuthHandoffActive(): boolean {
  return useSyncExternalStore(subscribe, isHeld);
}
