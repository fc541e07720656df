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

/** One pupil's hand-in while it is typed. Every try sends one reference, until that is renewed. */
export function useHandinDraft(current: readonly DraftItem[], requested: readonly RequestLine[]) {
  const [clientRef, setClientRef] = useState(newClientRef);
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
    return recordChildHandin({ ...destination, lines, clientRef });
  }

  return {
    rows,
    setEntry,
    totalMnt: sumBy(rows, ({ item, entry }) => entryCash(item, entry)),
    record,
    renewReference: () => setClientRef(newClientRef()),
    clearEntries: () => setEntries(new Map()),
  };
}
