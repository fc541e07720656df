import { useRef, useState } from 'react';

import { useAction, type Action } from './use-action';

/**
 * An action that can succeed only once, because its button is about to go: the screen leaves, or
 * a live record changes. It stays busy until then. A failure allows another try.
 */
export function useFinalAction<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  fallback?: string,
  onError?: (message: string, error: unknown) => void,
): Action<Args> {
  const [done, setDone] = useState(false);
  // `done` changes a frame late, which a press would slip through.
  const succeeded = useRef(false);

  async function workOnce(...args: Args) {
    if (succeeded.current) return;
    await work(...args);
    succeeded.current = true;
    setDone(true);
  }

  const action = useAction(workOnce, fallback, onError);
  return { ...action, busy: action.busy || done };
}
