import { useCallback, useLayoutEffect, useRef, useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';

export interface Action<Args extends unknown[]> {
  /** Resolves true when the work succeeded, false when it failed or was already running. */
  run: (...args: Args) => Promise<boolean>;
  busy: boolean;
  /** The arguments of the run under way, by which a list tells its busy row. */
  pending: Args | undefined;
  /** The last failure, translated, until the next run. */
  error: string | null;
  /** Sets a validation message, in Mongolian, or clears the error. */
  setError: (message: string | null) => void;
  /** Whether the form that started the latest run is still open; for work of several steps. */
  isSameForm: () => boolean;
}

export interface ActionOptions<Result> {
  /** Closes or clears the form after a success, unless that form has gone in the meantime. */
  onDone?: (result: Result) => void;
  /** Receives every failure, translated, wherever the user is by then: the place for a toast. */
  onError?: (message: string, failure: unknown) => void;
  /**
   * Which form is open, where the hook outlives it: a row's id, an "open" flag. Once this has
   * changed, even if it changes back, a run started earlier sets no `error` and calls no `onDone`.
   */
  form?: unknown;
}

/**
 * Work that a press starts: one run at a time, with a busy flag and a message for its failure.
 * `fallback` and whatever `work` throws are written in Mongolian, and translated here.
 */
export function useAction<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
  fallback?: string,
  { onDone, onError, form }: ActionOptions<Result> = {},
): Action<Args> {
  const t = useT();
  const [pending, setPending] = useState<Args>();
  const [error, setError] = useState<string | null>(null);
  // `pending` changes a frame late, which a quick double press would slip through.
  const running = useRef(false);
  const latest = useRef({ t, work, fallback, onDone, onError });
  useLayoutEffect(() => {
    latest.current = { t, work, fallback, onDone, onError };
  });

  const formsClosed = useRef(0);
  const closedAtStart = useRef(0);
  useLayoutEffect(() => () => void (formsClosed.current += 1), [form]);
  const isSameForm = useCallback(() => formsClosed.current === closedAtStart.current, []);

  const run = useCallback(
    async (...args: Args) => {
      if (running.current) return false;
      running.current = true;
      closedAtStart.current = formsClosed.current;
      setPending(args);
      setError(null);
      try {
        const result = await latest.current.work(...args);
        if (isSameForm()) latest.current.onDone?.(result);
        return true;
      } catch (failure) {
        const message = failureMessage(failure, latest.current.fallback);
        if (isSameForm()) setError(message);
        latest.current.onError?.(latest.current.t(message), failure);
        return false;
      } finally {
        running.current = false;
        setPending(undefined);
      }
    },
    [isSameForm],
  );

  return {
    run,
    busy: pending !== undefined,
    pending,
    error: error && t(error),
    setError,
    isSameForm,
  };
}
