import { useRef, useState } from 'react';

import { useAction, type Action, type ActionOptions } from './use-action';

/**
 * An action that can succeed only once, because its button is about to go: the screen leaves, or
 * a live record changes. It stays busy until then. A failure allows another try.
 */
export function useFinalAction<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
  fallback?: string,
  options?: ActionOptions<Result>,
): Action<Args> {
  const [done, setDone] = useState(false);
  // `done` changes a frame late, which a press would slip through.
  const succeeded = useRef(false);

  async function workOnce(...args: Args) {
    const result = await work(...args);
    succeeded.current = true;
    setDone(true);
    return result;
  }

  const action = useAction(workOnce, fallback, options);
  const run = async (...args: Args) => !succeeded.current && action.run(...args);
  return { ...action, run, busy: action.busy || done };
}
