import { useCallback, useMemo, useState } from 'react';

import { sumBy } from '@/core/format/numbers';

import { recordChildHandin, type RequestLine } from './calls';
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

const newClientRef = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;

/** The references of hand-ins that have had no answer yet, by what was first sent. */
const unanswered = new Map<string, string>();

/**
 * A pupil's hand-in while it is typed. Until it has succeeded, every try for that pupil sends one
 * reference, and so does a new form with the same lines: a lost answer must not pay them twice.
 */
export function useHandinDraft(current: readonly DraftItem[], requested: readonly RequestLine[]) {
  const [tried, setTried] = useState<{ childUid: string; sent: string }>();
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
    const { sessionId, childUid } = destination;
    const first =
      tried?.childUid === childUid
        ? tried
        : { childUid, sent: JSON.stringify([sessionId, childUid, lines]) };
    setTried(first);
    const clientRef = unanswered.get(first.sent) ?? newClientRef();
    unanswered.set(first.sent, clientRef);
    const recorded = await recordChildHandin({ ...destination, lines, clientRef });
    unanswered.delete(first.sent);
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
