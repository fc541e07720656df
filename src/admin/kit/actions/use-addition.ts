import { useEffect, useRef } from 'react';

import { isUnanswered } from '@/core/backend/failure';
import { useStable } from '@/core/use-stable';

import type { LiveRows } from './live-rows';
import { UNCONFIRMED } from './use-outcome';

interface Addition<Row, Result> {
  call: () => Promise<Result>;
  /** Whether a row that has appeared since the press is the one that the call adds. */
  matches: (row: Row) => boolean;
  /** Reports the success, with the new row in place of a result that was lost. */
  onAdded: (added: Result | Row) => void;
}

/**
 * Makes a call that adds a row and takes no id, so that a retry would add another. When its response
 * is lost, it counts as a success as soon as the live list shows that row.
 */
export function useAddition<Row>({ list, idOf }: LiveRows<Row>) {
  const liveList = useStable(() => list);
  const reportLost = useRef<() => boolean>(null);

  // The row may arrive long after the failure has been shown.
  useEffect(() => {
    if (reportLost.current?.()) reportLost.current = null;
  });

  return async function add<Result>({ call, matches, onAdded }: Addition<Row, Result>) {
    const { rows, confirmed } = liveList();
    // Only the server's list can tell whether the last try went through.
    if (reportLost.current && !confirmed) throw new Error(UNCONFIRMED);
    reportLost.current = null;
    const known = new Set(rows.map(idOf));

    function reportIfListed() {
      const added = liveList().rows.find((row) => !known.has(idOf(row)) && matches(row));
      if (added) onAdded(added);
      return added !== undefined;
    }

    await call().then(onAdded, (failure: unknown) => {
      // In a list that was incomplete at the press, an old row would pass for the new one.
      if (!confirmed || !isUnanswered(failure)) throw failure;
      if (reportIfListed()) return;
      reportLost.current = reportIfListed;
      throw failure;
    });
  };
}
