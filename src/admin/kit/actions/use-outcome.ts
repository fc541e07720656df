import { useEffect, useRef, useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import type { Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { useToast, type ToastApi } from '@/design-system';

/** Why nothing is saved or decided from rows that the server has not confirmed. */
export const UNCONFIRMED = 'Сүлжээнд холбогдож чадсангүй. Холболтоо шалгаад дахин оролдоно уу.';

export interface PageError {
  message: string | null;
  /** Differs each time a message is shown, also the same one, for a page that scrolls to it. */
  showing: number | undefined;
  show: (message: string) => void;
  clear: () => void;
}

/** The red note of a page. The next action clears it, unless it is `sticky`. */
export function usePageError({ sticky = false } = {}): PageError {
  const [{ message, count }, setNote] = useState<{ message?: string; count: number }>({ count: 0 });

  return {
    message: message ?? null,
    showing: message ? count : undefined,
    show: (next) => setNote((note) => ({ message: next, count: note.count + 1 })),
    clear: () => sticky || setNote((note) => (note.message ? { count: note.count } : note)),
  };
}

export interface OutcomeOptions {
  /** The success toast. Leave it out to show none, or to choose one inside the action. */
  done?: string;
  /** In Mongolian, like every failure text. Shown for a failure that brings no message. */
  failed: string;
  /** Failures also go to this note. */
  page?: PageError;
  /** Failures raise no toast, unless the page or form that would show them has closed. */
  quiet?: boolean;
}

/**
 * Reports how a staff action ended. Use it directly only for runs that overlap or outlive their
 * screen; otherwise take `useStaffAction`.
 */
export function useOutcome(options: OutcomeOptions) {
  const mounted = useRef(false);
  useEffect(() => {
    mounted.current = true;
    return () => void (mounted.current = false);
  }, []);
  const isOpen = useStable(() => mounted.current);

  return outcomeReporter(options, useT(), useToast(), isOpen);
}

/** `useOutcome` for options that are known only when the action starts. */
export function outcomeReporter(
  { done, failed, page, quiet }: OutcomeOptions,
  t: Translate,
  toast: ToastApi,
  isOpen: () => boolean,
) {
  function fail(message: string) {
    page?.show(message);
    if (!quiet || !isOpen()) toast.error(message);
    return message;
  }

  async function announce<Result>(work: () => Promise<Result>): Promise<Result> {
    page?.clear();
    const result = await work();
    if (done) toast.success(done);
    return result;
  }

  /** Runs the work and returns its failure's message, or null after a success. */
  const attempt = (work: () => Promise<unknown>): Promise<string | null> =>
    announce(work).then(
      () => null,
      (failure) => fail(t(failureMessage(failure, failed))),
    );

  return { announce, attempt, fail };
}
