import { isUnanswered } from '@/core/backend/failure';
import { auth } from '@/core/backend/firebase';

import { UNCONFIRMED } from '../actions/use-outcome';

/** How long a turn waits for a read, since the SDK sets no limit on a silent server. */
const READ_WAIT_MS = 10_000;

/** The saves under way, by record id, each with the percent of its upload if it has one. */
type Saves = ReadonlyMap<string, number | null>;

export const signedInUid = () => auth.currentUser?.uid;

const withinLimit = <Result>(read: Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    const limit = setTimeout(() => reject(new Error(UNCONFIRMED)), READ_WAIT_MS);
    void read.then(resolve, reject).finally(() => clearTimeout(limit));
  });

/**
 * The writes to one collection. Every upsert names stored fields and creates a missing record, so
 * one that overtook another would undo it. Made at module level, this outlives the editor's page.
 */
export function recordWrites<Row>(fetchRow: (id: string) => Promise<Row | null>) {
  const lastTurns = new Map<string, Promise<unknown>>();
  const staleIds = new Set<string>();
  const listeners = new Set<() => void>();
  let saves: Saves = new Map();

  function publish(next: Saves) {
    saves = next;
    for (const notify of listeners) notify();
  }

  function enqueue(id: string, work: () => Promise<unknown>): Promise<unknown> {
    const earlier = lastTurns.get(id) ?? Promise.resolve();
    const turn = earlier.then(work, work).finally(() => {
      if (lastTurns.get(id) === turn) lastTurns.delete(id);
    });
    lastTurns.set(id, turn);
    return turn;
  }

  /** A call can return before the live list shows its effect. A read brings the list up to date. */
  async function catchUp(id: string) {
    const read = fetchRow(id).catch(() => null);
    await withinLimit(read).catch(() => staleIds.add(id));
    void read.then(() => staleIds.delete(id));
  }

  async function send(id: string, call: () => Promise<unknown>, author: string | undefined) {
    // After a sign-out, the call would be made and logged in the next account's name.
    if (author !== signedInUid()) throw new Error('The author of this write has signed out.');
    try {
      await call();
    } catch (failure) {
      if (isUnanswered(failure)) await catchUp(id);
      throw failure;
    }
    await catchUp(id);
  }

  const fetchStored = (id: string) => withinLimit(fetchRow(id));

  return {
    fetchStored,

    /** Makes the call once the record's earlier writes have ended. */
    inTurn: (id: string, call: () => Promise<unknown>, author = signedInUid()) =>
      enqueue(id, () => send(id, call, author)),

    /** The same, given the record as it is by then. Fails if it has been deleted. */
    change: (id: string, call: (live: Row) => Promise<unknown>, author = signedInUid()) =>
      enqueue(id, async () => {
        const live = await fetchStored(id);
        if (!live) throw new Error('Олдсонгүй');
        await send(id, () => call(live), author);
      }),

    /** Counts the record among the `saves` while the work runs, uploads included. */
    save(id: string, work: (onPercent: (percent: number) => void) => Promise<unknown>) {
      const show = (percent: number | null) => publish(new Map(saves).set(id, percent));
      const end = () => publish(new Map([...saves].filter(([other]) => other !== id)));
      show(null);
      return work(show).finally(end);
    },

    /** The list may not show the record's last write yet, although that has ended. */
    isStale: (id: string) => staleIds.has(id),
    saves: () => saves,
    subscribe(notify: () => void) {
      listeners.add(notify);
      return () => void listeners.delete(notify);
    },
  };
}

export type RecordWrites<Row> = ReturnType<typeof recordWrites<Row>>;
