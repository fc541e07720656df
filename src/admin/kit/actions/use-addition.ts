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
  /** The last call, until its row is listed. */
  const awaited = useRef<{ findRow: () => Row | undefined; onFound?: (row: Row) => void }>(null);

  // The row may arrive long after the failure has been shown.
  useEffect(() => {
    const call = awaited.current;
    const row = call?.findRow();
    if (row === undefined) return;
    awaited.current = null;
    call?.onFound?.(row);
  });

  return async function add<Result>({ call, matches, onAdded }: Addition<Row, Result>) {
    const { rows, confirmed } = liveList();
    const lastWasLost = awaited.current?.onFound !== undefined;
    // Only the server's list can tell whether the last try went through.
    if (lastWasLost && !confirmed) throw new Error(UNCONFIRMED);
    if (lastWasLost) awaited.current = null;

    // In a list that is incomplete at the press, an older row would pass for the new one.
    const complete = confirmed && !awaited.current;
    const known = new Set(rows.map(idOf));
    const findRow = () => liveList().rows.find((row) => !known.has(idOf(row)) && matches(row));

    try {
      onAdded(await call());
      if (findRow() === undefined) awaited.current = { findRow };
    } catch (failure) {
      if (!complete || !isUnanswered(failure)) throw failure;
      const row = findRow();
      if (row !== undefined) return onAdded(row);
      awaited.current = { findRow, onFound: onAdded };
      throw failure;
    }
  };
}
