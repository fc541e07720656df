import { useRef, useState } from 'react';

import { failureMessage, NO_CONNECTION } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { holdPage, holdScreen } from '@/core/screen-hold';
import { useStable } from '@/core/use-stable';

import type { LiveRows } from './live-rows';
import { useOutcome, type OutcomeOptions } from './use-outcome';

const NONE: ReadonlySet<string> = new Set();

interface RowActionOptions<Row, Args extends unknown[]> extends LiveRows<Row>, OutcomeOptions {
  act: (row: Row, ...args: Args) => Promise<unknown>;
  /** Holds the whole screen, instead of its row and the page's exits. */
  exclusive?: boolean;
}

/** A row's button that acts at once, without asking. `run` is stable, for memoised rows. */
export function useRowAction<Row, Args extends unknown[] = []>({
  list,
  idOf,
  nameOf,
  act,
  exclusive,
  failed,
  ...outcome
}: RowActionOptions<Row, Args>) {
  const t = useT();
  const { start, succeed, fail } = useOutcome(outcome);
  // State changes a frame late, which a quick double press would slip through.
  const running = useRef(new Set<string>());
  const [busy, setBusy] = useState<ReadonlySet<string>>(NONE);

  const run = useStable(async (row: Row, ...args: Args) => {
    const id = idOf(row);
    if (running.current.has(id)) return;
    running.current.add(id);
    setBusy(new Set(running.current));
    start();
    try {
      if (!list.confirmed) throw new Error(NO_CONNECTION);
      await (exclusive ? holdScreen : holdPage)(() => act(row, ...args));
      succeed();
    } catch (failure) {
      fail(t(failureMessage(failure, failed)), failure, nameOf?.(row));
    }
    running.current.delete(id);
    setBusy(new Set(running.current));
  });

  return { run, isBusy: (row: Row) => busy.has(idOf(row)) };
}
