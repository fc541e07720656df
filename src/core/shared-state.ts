import { useSyncExternalStore } from 'react';

/** State that all components share and none owns, for what goes on when its screen is left. */
export function sharedState<Value>(initial: Value) {
  let value = initial;
  const readers = new Set<() => void>();

  function subscribe(reader: () => void) {
    readers.add(reader);
    return () => void readers.delete(reader);
  }

  return {
    get: () => value,
    subscribe,
    /** Re-renders when what is selected changes. */
    use: <Part>(select: (current: Value) => Part) =>
      useSyncExternalStore(subscribe, () => select(value)),
    set(next: Value) {
      value = next;
      readers.forEach((notify) => notify());
    },
  };
}
