import { useCallback, useMemo, useState } from 'react';

import { sumBy } from '@/core/format/numbers';

import type { RequestLine } from './calls';
import { newClientRef } from './client-ref';
import {
  draftItems,
  EMPTY_ENTRY,
  entryCash,
  recordedLine,
  type DraftEntry,
  type DraftItem,
} from './handin-draft';

export type HandinDraft = ReturnType<typeof useHandinDraft>;

/** One pupil's hand-in while it is typed. Mount it anew for the next pupil, for a new reference. */
export function useHandinDraft(current: readonly DraftItem[], requested: readonly RequestLine[]) {
  const [clientRef] = useState(newClientRef);
  const [entries, setEntries] = useState<ReadonlyMap<string, DraftEntry>>(
    () => new Map(requested.map(({ itemId, qty }) => [itemId, { qty: String(qty), amount: '' }])),
  );
  const items = useMemo(() => draftItems(current, requested), [current, requested]);
  const setEntry = useCallback(
    (itemId: string, entry: DraftEntry) => setEntries((held) => new Map(held).set(itemId, entry)),
    [],
  );

  const rows = items.map((item) => ({ item, entry: entries.get(item.itemId) ?? EMPTY_ENTRY }));

  return {
    rows,
    setEntry,
    clientRef,
    totalMnt: sumBy(rows, ({ item, entry }) => entryCash(item, entry)),
    lines: rows.flatMap(({ item, entry }) => recordedLine(item, entry) ?? []),
  };
}
