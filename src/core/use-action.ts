import { useCallback, useLayoutEffect, useRef, useState } from 'react';

import { errorMessage } from '@/core/backend/error-message';

export interface Action<Args extends unknown[]> {
  /** Resolves true when the work succeeded, false when it failed or was already running. */
  run: (...args: Args) => Promise<boolean>;
  busy: boolean;
  /** The arguments of the run under way, by which a list tells its busy row. */
  pending: Args | undefined;
  /** The words for the last failure, until the next run. */
  error: string | null;
  /** For a form's own objections, and for clearing. */
  setError: (message: string | null) => void;
}

/**
 * Work that a press starts: one run at a time, with a busy flag and the failure put into words.
 * Put what follows a success inside `work`; pass `onError` to toast instead of showing `error`.
 */
export function useAction<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  fallback?: string,
  onError?: (message: string, error: unknown) => void,
): Action<Args> {
  const [pending, setPending] = useState<Args>();
  const [error, setError] = useState<string | null>(null);
  // `pending` changes a frame late, which a quick double press would slip through.
  const running = useRef(false);
  const latest = useRef({ work, fallback, onError });
  useLayoutEffect(() => {
    latest.current = { work, fallback, onError };
  });

  const run = useCallback(async (...args: Args) => {
    if (running.current) return false;
    running.current = true;
    setPending(args);
    setError(null);
    try {
      await latest.current.work(...args);
      return true;
    } catch (failure) {
      const message = errorMessage(failure, latest.current.fallback);
      setError(message);
      latest.current.onError?.(message, failure);
      return false;
    } finally {
      running.current = false;
      setPending(undefined);
    }
  }, []);

  return { run, busy: pending !== undefined, pending, error, setError };
}
