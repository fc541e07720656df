import { useCallback, useLayoutEffect, useRef } from 'react';

/** A handler that never changes but always runs the latest render's code, for memoised rows. */
export function useStable<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler);
  useLayoutEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
