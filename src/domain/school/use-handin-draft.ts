import type { User } from 'firebase/auth';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { NoAnswer } from '@/core/backend/failure';
import { serverNow } from '@/core/backend/server-clock';
import { sumBy } from '@/core/format/numbers';
import { useAuth } from '@/core/identity/use-auth';
import { sharedState } from '@/core/shared-state';

import { recordChildHandin } from './calls';
import {
  afterFailure,
  BLANK_DRAFT,
  draftItems,
  EMPTY_ENTRY,
  entryCash,
  recordedLine,
  recordOf,
  type Attempt,
  type DraftEntry,
  type DraftItem,
} from './handin-draft';
import { useOpenSession, useSessionHandins } from './queries';
import type { ChildHandin } from './records';

export type HandinDraft = ReturnType<typeof useHandinDraft>;

const UNANSWERED =
  'Серверээс хариу ирсэнгүй. «Бүртгэх» дарж дахин илгээнэ үү: хоёр удаа бүртгэгдэхгүй.';

const newClientRef = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;

/**
 * By pupil, the last hand-in that has been sent and not answered as recorded. It outlives its form,
 * but not the log-in that sent it: the next one has another `User`, also for the same account.
 */
const attempts = sharedState<Record<string, SentAttempt | undefined>>({});

interface SentAttempt extends Attempt {
  sender: User | null;
  /**
   * The live records have told that it was recorded: beside a form, or in place of it with the cash to
   * hand over. Later records push it out of their list.
   */
  over?: 'noted' | 'shown';
}

const keep = (childUid: string, attempt?: SentAttempt) =>
  attempts.set({ ...attempts.get(), [childUid]: attempt });

/**
 * The form of a pupil's hand-in. As long as neither an answer nor the live records have told of an
 * earlier one of the same pupil, every form shows that one and is locked: it can only be sent again.
 */
export function useHandinDraft(
  current: readonly DraftItem[],
  childUid = '',
  initial = BLANK_DRAFT,
) {
  const { user } = useAuth();
  const [typed, setTyped] = useState(initial);
  const [outcome, setOutcome] = useState<ChildHandin>();
  const last = attempts.use((all) => (all[childUid]?.sender === user ? all[childUid] : undefined));
  const { session } = useOpenSession();
  const { handins, loading } = useSessionHandins(last?.handin.sessionId ?? session?.sessionId);
  const recorded = last && recordOf(last, handins);
  const earlier = recorded?.status === 'recorded' ? recorded : undefined;
  // A list that is scanned again shows it too, but only once: its code may then stand for new goods.
  const isItsList =
    earlier &&
    last?.over !== 'shown' &&
    typed.requestId &&
    typed.requestId === last?.handin.requestId;
  if (recorded && (isItsList || typed.sentAs === last.clientRef)) {
    setOutcome(earlier);
    setTyped(BLANK_DRAFT);
  }
  const isShown = outcome && outcome.handinId === earlier?.handinId;
  const over = isShown ? 'shown' : (last?.over ?? 'noted');
  useEffect(() => {
    if (last && recorded && last.over !== over) keep(childUid, { ...last, over });
  }, [childUid, last, over, recorded]);
  const attempt = recorded || last?.over ? undefined : last;
  const sent = attempt?.unanswered;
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
    const handin = { sessionId, childUid, lines, note: note.trim() || undefined, requestId };
    const tried = { clientRef: newClientRef(), since: serverNow(), ...attempt, handin };

    try {
      const answer = await recordChildHandin({ ...handin, clientRef: tried.clientRef });
      keep(childUid);
      return answer;
    } catch (failure) {
      keep(childUid, { ...afterFailure(tried, { draft, items }, failure), sender: user });
      // A refused one is mended in this form, even when another had sent it first.
      setTyped({ ...draft, sentAs: tried.clientRef });
      throw failure instanceof NoAnswer ? new Error(UNANSWERED) : failure;
    }
  }

  return {
    rows,
    note,
    isPrepared: requestLines.length > 0,
    /** In Mongolian. */
    lockedBecause: sent && UNANSWERED,
    /** The live records may yet tell that the one shown is over. */
    isChecking: sent !== undefined && loading,
    /** The pupil's last hand-in, if the live records tell that it stands and no answer did. */
    earlier,
    /** The same, where this form has sent it. */
    outcome,
    totalMnt: sumBy(rows, ({ item, entry }) => entryCash(item, entry)),
    setEntry,
    setNote: (text: string) => setTyped((held) => ({ ...held, note: text })),
    clear: () => setTyped(BLANK_DRAFT),
    record,
  };
}
