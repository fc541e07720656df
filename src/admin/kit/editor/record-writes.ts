/** The saves under way, by record id, each with the percent of its upload if it has one. */
type Saves = ReadonlyMap<string, number | null>;

/**
 * The writes to one collection. Every upsert names stored fields and creates a missing record, so
 * one that overtook another would undo it. Made at module level, this outlives the editor's page.
 */
export function recordWrites<Row>(fetchRow: (id: string) => Promise<Row | null>) {
  const lastTurns = new Map<string, Promise<unknown>>();
  const listeners = new Set<() => void>();
  let saves: Saves = new Map();

  function publish(next: Saves) {
    saves = next;
    for (const notify of listeners) notify();
  }

  /**
   * Writes once the record's earlier writes have ended. A call can return before the live list
   * shows its effect, so a turn ends with a read, which brings the list up to date.
   */
  function inTurn(id: string, write: () => Promise<unknown>): Promise<unknown> {
    const earlier = lastTurns.get(id) ?? Promise.resolve();
    const turn = earlier.then(write, write).finally(async () => {
      await fetchRow(id).catch(() => null);
      if (lastTurns.get(id) === turn) lastTurns.delete(id);
    });
    lastTurns.set(id, turn);
    return turn;
  }

  const saving = (id: string, percent: number | null) => publish(new Map(saves).set(id, percent));
  const saved = (id: string) => publish(new Map([...saves].filter(([other]) => other !== id)));

  return {
    inTurn,
    /** Writes in turn, and counts among the `saves` meanwhile. */
    save(id: string, write: () => Promise<unknown>) {
      saving(id, null);
      return inTurn(id, write).finally(() => saved(id));
    },
    /** Writes in turn, given the record as it is by then. Fails if it has been deleted. */
    change: (id: string, write: (live: Row) => Promise<unknown>) =>
      inTurn(id, async () => {
        const live = await fetchRow(id);
        if (!live) throw new Error('Олдсонгүй');
        await write(live);
      }),

    saves: () => saves,
    saving,
    saved,
    subscribe(notify: () => void) {
      listeners.add(notify);
      return () => void listeners.delete(notify);
    },
  };
}

export type RecordWrites<Row> = ReturnType<typeof recordWrites<Row>>;
