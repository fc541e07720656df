import { useCallback, useMemo, useState } from 'react';

import { errorCode } from '@/core/backend/error-message';
import { NoAnswer } from '@/core/backend/failure';
import { sumBy } from '@/core/format/numbers';

import { recordChildHandin, type RequestLine } from './calls';
import {
  draftItems,
  earlierRef,
  EMPTY_ENTRY,
  entryCash,
  recordedLine,
  type DraftEntry,
  type DraftItem,
  type SentHandin,
} from './handin-draft';

export type HandinDraft = ReturnType<typeof useHandinDraft>;

type Destination = Omit<SentHandin, 'lines' | 'clientRef'>;

const newClientRef = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;

/** What was sent and has had no answer yet, by reference. A new form must not pay it again. */
const unanswered = new Map<string, SentHandin>();

/**
 * A pupil's hand-in while it is typed. After a lost answer it is `inDoubt`: it can only be sent again
 * as it was, so that what is told as recorded is what was recorded.
 */
export function useHandinDraft(
  current: readonly DraftItem[],
  requested: readonly RequestLine[],
  childUid: string | undefined,
) {
  const [doubtful, setDoubtful] = useState<SentHandin>();
  const [entries, setEntries] = useState<ReadonlyMap<string, DraftEntry>>(
    () => new Map(requested.map(({ itemId, qty }) => [itemId, { qty: String(qty), amount: '' }])),
  );
  const items = useMemo(() => draftItems(current, requested), [current, requested]);
  const setEntry = useCallback(
    (itemId: string, entry: DraftEntry) => setEntries((held) => new Map(held).set(itemId, entry)),
    [],
  );
  if (doubtful && doubtful.childUid !== childUid) setDoubtful(undefined);

  const rows = items.map((item) => ({ item, entry: entries.get(item.itemId) ?? EMPTY_ENTRY }));

  function typedHandin(destination: Destination): SentHandin {
    const lines = rows.flatMap(({ item, entry }) => recordedLine(item, entry) ?? []);
    if (lines.length === 0) throw new Error('Дор хаяж нэг зүйл оруулна уу.');
    const handin = { ...destination, lines };
    return { ...handin, clientRef: earlierRef(handin, unanswered.values()) ?? newClientRef() };
  }

  async function record(destination: Destination) {
    const handin = doubtful ?? typedHandin(destination);
    const settle = () => {
      unanswered.delete(handin.clientRef);
      setDoubtful(undefined);
    };

    unanswered.set(handin.clientRef, handin);
    try {
      const recorded = await recordChildHandin(handin);
      settle();
      return recorded;
    } catch (failure) {
      // A refusal is an answer too. Offline, nothing more is known than before.
      if (errorCode(failure)) settle();
      else if (failure instanceof NoAnswer) setDoubtful(handin);
      throw failure;
    }
  }

  return {
    rows,
    inDoubt: doubtful !== undefined,
    setEntry,
    totalMnt: sumBy(rows, ({ item, entry }) => entryCash(item, entry)),
    record,
    clearEntries: () => setEntries(new Map()),
  };
}
