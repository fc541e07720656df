import { useSyncExternalStore } from 'react';

/** State that all components share and none owns, for work that goes on when its screen is left. */
export function sharedState<Value>(initial: Value) {
  let value = initial;
  const readers = new Set<() => void>();

  function subscribe(reader: () => void) {
    readers.add(reader);
    return () => void readers.delete(reader);
  }

  return {
    use: () => useSyncExternalStore(subscribe, () => value),
    change(next: (current: Value) => Value) {
      value = next(value);
      readers.forEach((notify) => notify());
    },
  };
}
