import { useCallback, useLayoutEffect, useRef, useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { auth } from '@/core/backend/firebase';
import { useT } from '@/core/language/use-t';
import { holdScreen, isScreenHeld } from '@/core/screen-hold';

export interface Action<Args extends unknown[]> {
  /** Resolves true when the work succeeded, false when it failed or could not start. */
  run: (...args: Args) => Promise<boolean>;
  busy: boolean;
  /** The arguments of the run under way, by which a list tells its busy row. */
  pending: Args | undefined;
  /** The last failure, translated, until the next run. */
  error: string | null;
  /** Sets a validation message, in Mongolian, or clears the error. */
  setError: (message: string | null) => void;
}

export interface ActionOptions<Result> {
  /** Closes or clears the form after a success, unless the component has gone in the meantime. */
  onDone?: (result: Result) => void;
  /** Receives every failure, translated, wherever the user is by then: the place for a toast. */
  onError?: (message: string, failure: unknown) => void;
  /**
   * Until the work has ended, nothing else can be pressed or opened. For calls, not for work that
   * waits for the user; there, put `holdScreen` round the call alone.
   */
  hold?: boolean;
  /** It can succeed only once, because its button is about to go. It stays busy until then. */
  once?: boolean;
  /**
   * What the run belongs to when the user may leave it, such as the cart: a screen opened meanwhile
   * is busy too, and shows how that run ends.
   */
  subject?: string;
}

/** The runs under way that belong to a subject, by account and subject. */
const sharedRuns = new Map<string, Promise<unknown>>();

/**
 * Work that a press starts: one run at a time, with a busy flag and a message for its failure.
 * `fallback` and whatever `work` throws are written in Mongolian, and translated here.
 */
export function useAction<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
  fallback?: string,
  options: ActionOptions<Result> = {},
): Action<Args> {
  const t = useT();
  const { subject } = options;
  const [busy, setBusy] = useState(() => subject !== undefined && sharedRuns.has(keyOf(subject)));
  const [pending, setPending] = useState<Args>();
  const [error, setError] = useState<string | null>(null);
  // State changes a frame late, which a quick double press would slip through.
  const taken = useRef(false);
  const mounted = useRef(false);
  const latest = useRef({ t, work, fallback, ...options });
  useLayoutEffect(() => {
    latest.current = { t, work, fallback, ...options };
  });

  /** Shows how a run ends, whether it starts now or was started by an earlier screen. */
  const follow = useCallback(async (run: Promise<Result>, isOwn: boolean) => {
    taken.current = true;
    let succeeded = false;
    try {
      const result = await run;
      succeeded = true;
      if (mounted.current) latest.current.onDone?.(result);
    } catch (failure) {
      const message = failureMessage(failure, latest.current.fallback);
      setError(message);
      if (isOwn) latest.current.onError?.(latest.current.t(message), failure);
    }
    taken.current = succeeded && latest.current.once === true;
    setBusy(taken.current);
    setPending(undefined);
    return succeeded;
  }, []);

  // Only this subject's runs are filed under its key, so what is found there has this result.
  const underWay = useCallback(
    () => sharedRuns.get(keyOf(subject)) as Promise<Result> | undefined,
    [subject],
  );

  useLayoutEffect(() => {
    mounted.current = true;
    const run = subject && underWay();
    if (run) void follow(run, false);
    return () => void (mounted.current = false);
  }, [subject, underWay, follow]);

  const run = useCallback(
    async (...args: Args) => {
      const { hold, work: start } = latest.current;
      if (taken.current || (hold && isScreenHeld())) return false;
      setBusy(true);
      setPending(args);
      setError(null);
      const started = subject && underWay();
      if (started) return follow(started, false);

      const own = hold ? holdScreen(() => start(...args)) : (async () => start(...args))();
      if (!subject) return follow(own, true);
      const key = keyOf(subject);
      const shared = own.finally(() => sharedRuns.delete(key));
      sharedRuns.set(key, shared);
      return follow(shared, true);
    },
    [subject, underWay, follow],
  );

  return { run, busy, pending, error: error && t(error), setError };
}

const keyOf = (subject?: string) => `${auth.currentUser?.uid}/${subject}`;
