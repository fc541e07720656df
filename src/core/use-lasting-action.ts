import { useLayoutEffect, useState } from 'react';

import { useUid } from './identity/use-auth';
import { useAction, type ActionOptions } from './use-action';
import { useStable } from './use-stable';

const runs = new Map<string, Promise<unknown>>();

function joinOrStart(key: string, work: () => Promise<unknown>): Promise<unknown> {
  const run = runs.get(key) ?? work().finally(() => runs.delete(key));
  runs.set(key, run);
  return run;
}

/**
 * An action that moves money, or that a second one must not overtake. Its run belongs to the
 * account's `subject` (the cart, a course), not to the screen: one opened meanwhile is busy too,
 * and shows how that run ends.
 */
export function useLastingAction<Args extends unknown[]>(
  subject: string,
  work: (...args: Args) => Promise<unknown>,
  fallback?: string,
  options?: Omit<ActionOptions<unknown>, 'onError'>,
) {
  const key = `${useUid()}/${subject}`;
  const [openedMidRun] = useState(() => runs.has(key));
  const { run: follow, busy, error, setError } = useAction(joinOrStart, fallback, options);

  useLayoutEffect(() => {
    const running = runs.get(key);
    if (running) void follow(key, () => running);
  }, [key, follow]);

  const run = useStable((...args: Args) => follow(key, () => work(...args)));

  return { run, busy, error, setError, openedMidRun };
}
