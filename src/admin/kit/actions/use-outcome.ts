import { useState } from 'react';

import { Unrepeatable } from '@/core/backend/failure';
import { useToast } from '@/design-system';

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
  /** Failures raise no toast, as the form that stays open shows them. */
  quiet?: boolean;
}

/**
 * Tells staff how an action ended: by toast, and a failure also in the page's note. That outlasts the
 * row it is about, so it begins with the row's `name`.
 */
export function useOutcome({ done, page, quiet }: Omit<OutcomeOptions, 'failed'>) {
  const toast = useToast();

  return {
    start: () => page?.clear(),
    succeed: () => done && toast.success(done),
    fail(message: string, failure: unknown, name?: string) {
      const told = name ? `${name}: ${message}` : message;
      page?.show(told);
      // Without an answer the form closes, and could not show it.
      if (!quiet || failure instanceof Unrepeatable) toast.error(told);
    },
  };
}
