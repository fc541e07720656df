import { useLayoutEffect } from 'react';

import { useUid } from './identity/use-auth';
import { useAction, type Action } from './use-action';

const runs = new Map<string, Promise<unknown>>();

function joinOrStart(key: string, work: () => Promise<unknown>): Promise<unknown> {
  const run = runs.get(key) ?? work().finally(() => runs.delete(key));
  runs.set(key, run);
  return run;
}

/**
 * An action that moves money. Its run belongs to the account's `subject` (the cart, a course), not
 * to the screen: one opened meanwhile is busy too, and shows how that run ends.
 */
export function useLastingAction(
  subject: string,
  work: () => Promise<unknown>,
  fallback?: string,
): Action<[]> {
  const key = `${useUid()}/${subject}`;
  const action = useAction(() => joinOrStart(key, work), fallback);
  const { run } = action;

  useLayoutEffect(() => {
    if (runs.has(key)) void run();
  }, [key, run]);

  return action;
}
