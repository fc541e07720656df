import { useRef, useState } from 'react';

import { useAction, type Action } from '@/core/use-action';

/**
 * An action that succeeds at most once. It stays busy after its success, because its view goes only
 * when the next screen or the record's next status arrives, and a press in between would repeat it.
 */
export function useFinalAction<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  fallback?: string,
  onError?: (message: string) => void,
): Action<Args> {
  const succeeded = useRef(false);
  const [done, setDone] = useState(false);
  const action = useAction(
    async (...args: Args) => {
      if (succeeded.current) return;
      await work(...args);
      succeeded.current = true;
      setDone(true);
    },
    fallback,
    onError,
  );
  return { ...action, busy: action.busy || done };
}
