import { useRef, useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';

import type { LiveRows } from './live-rows';
import { UNCONFIRMED, useOutcome, type OutcomeOptions } from './use-outcome';

interface RowActionOptions<Row, Args extends unknown[]> extends LiveRows<Row>, OutcomeOptions {
  act: (row: Row, ...args: Args) => Promise<unknown>;
  /** One run at a time for the whole list, instead of one for each row. */
  exclusive?: boolean;
}

/** A row's button that acts at once, without asking. `run` is stable, for memoised rows. */
export function useRowAction<Row, Args extends unknown[] = []>(
  options: RowActionOptions<Row, Args>,
) {
  const t = useT();
  const { list, idOf, act, exclusive } = options;
  const { attempt, fail } = useOutcome(options);
  // State changes a frame late, which a quick double press would slip through.
  const running = useRef(new Set<string>());
  const [busy, setBusy] = useState<ReadonlySet<string>>(new Set());
  const locks = (ids: ReadonlySet<string>, row: Row) =>
    exclusive ? ids.size > 0 : ids.has(idOf(row));

  async function perform(row: Row, args: Args) {
    if (locks(running.current, row)) return;
    const id = idOf(row);
    running.current.add(id);
    setBusy(new Set(running.current));
    await attempt(() => act(row, ...args));
    running.current.delete(id);
    setBusy(new Set(running.current));
  }

  const run = useStable((row: Row, ...args: Args) => {
    if (list.confirmed) void perform(row, args);
    else fail(t(UNCONFIRMED));
  });

  return {
    run,
    /** The row takes no press now. */
    isBusy: (row: Row) => locks(busy, row),
    /** The run under way is this row's own. */
    isRunning: (row: Row) => busy.has(idOf(row)),
  };
}
