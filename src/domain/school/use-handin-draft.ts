import { useCallback, useMemo, useState } from 'react';

import { sumBy } from '@/core/format/numbers';

import { recordChildHandin, type RequestLine } from './calls';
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

type Destination = Omit<Parameters<typeof recordChildHandin>[0], 'lines' | 'clientRef'>;

/**
 * A pupil's hand-in while it is typed. Until it has succeeded, every try for that pupil sends one
 * reference, also when the pupil has been picked anew.
 */
export function useHandinDraft(current: readonly DraftItem[], requested: readonly RequestLine[]) {
  const [tried, setTried] = useState<{ childUid: string; clientRef: string }>();
  const [entries, setEntries] = useState<ReadonlyMap<string, DraftEntry>>(
    () => new Map(requested.map(({ itemId, qty }) => [itemId, { qty: String(qty), amount: '' }])),
  );
  const items = useMemo(() => draftItems(current, requested), [current, requested]);
  const setEntry = useCallback(
    (itemId: string, entry: DraftEntry) => setEntries((held) => new Map(held).set(itemId, entry)),
    [],
  );

  const rows = items.map((item) => ({ item, entry: entries.get(item.itemId) ?? EMPTY_ENTRY }));

  async function record(destination: Destination) {
    const lines = rows.flatMap(({ item, entry }) => recordedLine(item, entry) ?? []);
    if (lines.length === 0) throw new Error('Дор хаяж нэг зүйл оруулна уу.');
    const { childUid } = destination;
    const named = tried?.childUid === childUid ? tried : { childUid, clientRef: newClientRef() };
    setTried(named);
    const recorded = await recordChildHandin({ ...destination, lines, ...named });
    setTried(undefined);
    return recorded;
  }

  return {
    rows,
    setEntry,
    totalMnt: sumBy(rows, ({ item, entry }) => entryCash(item, entry)),
    record,
    clearEntries: () => setEntries(new Map()),
  };
}
