import { useCallback, useMemo, useState } from 'react';

import { NoAnswer } from '@/core/backend/failure';
import { sumBy } from '@/core/format/numbers';
import { sharedState } from '@/core/shared-state';

import { recordChildHandin } from './calls';
import {
  afterFailure,
  BLANK_DRAFT,
  draftItems,
  EMPTY_ENTRY,
  entryCash,
  recordedLine,
  type Attempt,
  type DraftEntry,
  type DraftItem,
} from './handin-draft';

export type HandinDraft = ReturnType<typeof useHandinDraft>;

const UNANSWERED =
  'Серверээс хариу ирсэнгүй. «Бүртгэх» дарж дахин илгээнэ үү: хоёр удаа бүртгэгдэхгүй.';

const newClientRef = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;

/** By pupil, the hand-in that has been sent and is not known to be recorded. It outlives its form. */
const attempts = sharedState<Record<string, Attempt | undefined>>({});

const keep = (childUid: string, attempt?: Attempt) =>
  attempts.set({ ...attempts.get(), [childUid]: attempt });

/**
 * The form of a pupil's hand-in. As long as an earlier one of the same pupil has had no answer, every
 * form shows that one and is locked: it can only be sent again.
 */
export function useHandinDraft(
  current: readonly DraftItem[],
  childUid = '',
  initial = BLANK_DRAFT,
) {
  const [typed, setTyped] = useState(initial);
  const sent = attempts.use((all) => all[childUid]?.unanswered);
  const draft = sent?.draft ?? typed;

  const { requestId, requestLines, entries, note } = draft;
  const offered = useMemo(() => draftItems(current, requestLines), [current, requestLines]);
  const items = sent?.items ?? offered;
  const rows = items.map((item) => ({ item, entry: entries.get(item.itemId) ?? EMPTY_ENTRY }));

  const setEntry = useCallback(
    (itemId: string, entry: DraftEntry) =>
      setTyped((held) => ({ ...held, entries: new Map(held.entries).set(itemId, entry) })),
    [],
  );

  async function record(sessionId: string) {
    const lines = rows.flatMap(({ item, entry }) => recordedLine(item, entry) ?? []);
    if (lines.length === 0) throw new Error('Дор хаяж нэг зүйл оруулна уу.');
    const attempt = attempts.get()[childUid] ?? { clientRef: newClientRef() };

    try {
      const handin = { sessionId, childUid, lines, note: note.trim() || undefined, requestId };
      const recorded = await recordChildHandin({ ...handin, clientRef: attempt.clientRef });
      keep(childUid);
      return recorded;
    } catch (failure) {
      keep(childUid, afterFailure(attempt, { draft, items }, failure));
      // A refused one is mended in this form, even when another had sent it first.
      setTyped(draft);
      throw failure instanceof NoAnswer ? new Error(UNANSWERED) : failure;
    }
  }

  return {
    rows,
    note,
    isPrepared: requestLines.length > 0,
    /** In Mongolian. */
    lockedBecause: sent && UNANSWERED,
    totalMnt: sumBy(rows, ({ item, entry }) => entryCash(item, entry)),
    setEntry,
    setNote: (text: string) => setTyped((held) => ({ ...held, note: text })),
    clear: () => setTyped(BLANK_DRAFT),
    record,
  };
}
