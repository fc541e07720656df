import { doc, onSnapshot, type DocumentSnapshot, type QuerySnapshot } from 'firebase/firestore';

import { readCache, writeCache } from '@/core/offline-cache';

import { readStoredRows, type RecordReader } from './fields';
import { db } from './firebase';
import { toQuery, type QuerySpec } from './query-spec';
import type { Source } from './stream';

// Metadata changes tell when the server confirms what the SDK had only assumed.
const WITH_METADATA = { includeMetadataChanges: true };

/** Offline, the SDK answers "nothing" for what it never saw. That must not pass for a fact. */
export const unreachable = () => new Error('Уншихад алдаа гарлаа. Дахин оролдоно уу.');

/**
 * The SDK first answers from memory: with the rows that other reads happened to bring in, over which
 * a sum would be wrong, or with a "nothing" that it may or may not have heard before. Such an answer
 * counts only when the server has kept silent for this long.
 */
const SERVER_WAIT_MS = 2500;

interface Listener<Snapshot> {
  /** Whether an answer from the SDK's memory may be taken without waiting for the server. */
  trusts: (remembered: Snapshot) => boolean;
  take: (snapshot: Snapshot) => void;
  /** Receives an answer that was not trusted, once the wait for the server is over. */
  settleFor: (remembered: Snapshot) => void;
  fail: (error: Error) => void;
}

function listen<Snapshot extends DocumentSnapshot | QuerySnapshot>(
  subscribe: (next: (snapshot: Snapshot) => void, fail: (error: Error) => void) => () => void,
  { trusts, take, settleFor, fail }: Listener<Snapshot>,
) {
  let patience: ReturnType<typeof setTimeout> | undefined;
  const stop = subscribe(
    (snapshot) => {
      clearTimeout(patience);
      if (!snapshot.metadata.fromCache || trusts(snapshot)) take(snapshot);
      else patience = setTimeout(() => settleFor(snapshot), SERVER_WAIT_MS);
    },
    (error) => {
      clearTimeout(patience);
      fail(error);
    },
  );
  return () => {
    clearTimeout(patience);
    stop();
  };
}

export function readSnapshot<T>(reader: RecordReader<T>, snapshot: DocumentSnapshot): T {
  return reader.read(snapshot.id, snapshot.data() ?? {}, snapshot.ref.path);
}

export function documentSource<T>(reader: RecordReader<T>, path: string): Source<T | null> {
  return {
    key: path,
    open(sink, afterFailure) {
      let shown: string | undefined;

      function take(snapshot: DocumentSnapshot) {
        const data = snapshot.exists() ? readSnapshot(reader, snapshot) : null;
        const content = JSON.stringify(data);
        if (content === shown) return;
        shown = content;
        sink.answer(data);
      }

      return listen<DocumentSnapshot>(
        (next, fail) => onSnapshot(doc(db, path), WITH_METADATA, next, fail),
        {
          // A refused document must not come back from memory: the screen that then appears would
          // ask for it again, be refused again, and so on without end.
          trusts: (remembered) => shown !== undefined || (remembered.exists() && !afterFailure),
          take,
          settleFor: () => sink.stall(unreachable()),
          fail: sink.fail,
        },
      );
    },
  };
}

export function querySource<T>(
  reader: RecordReader<T>,
  spec: QuerySpec,
  cacheName?: string,
  worthCaching: (row: T) => boolean = () => true,
): Source<T[]> {
  return {
    key: JSON.stringify([spec, cacheName]),
    open(sink) {
      const query = toQuery(spec);
      if (!query) return () => {};

      let answered = false;
      let painted = false;
      // Unchanged documents keep their row object, so that memoised list rows do not redraw.
      const rowsByPath = new Map<string, T>();

      if (cacheName) {
        void readCache(cacheName).then((stored) => {
          if (answered || !Array.isArray(stored)) return;
          painted = true;
          sink.answer(readStoredRows(reader, stored));
        });
      }

      function take(snapshot: QuerySnapshot) {
        const changes = snapshot.docChanges();
        for (const change of changes) rowsByPath.delete(change.doc.ref.path);
        const rows = snapshot.docs.map((document) => {
          const row = rowsByPath.get(document.ref.path) ?? readSnapshot(reader, document);
          rowsByPath.set(document.ref.path, row);
          return row;
        });
        if (cacheName && !snapshot.metadata.fromCache) {
          writeCache(cacheName, rows.filter(worthCaching));
        }
        if (answered && changes.length === 0) return;
        answered = true;
        sink.answer(rows);
      }

      function settleFor(remembered: QuerySnapshot) {
        if (painted) return;
        if (remembered.empty) sink.stall(unreachable());
        else take(remembered);
      }

      return listen<QuerySnapshot>((next, fail) => onSnapshot(query, WITH_METADATA, next, fail), {
        trusts: () => answered,
        take,
        settleFor,
        fail: sink.fail,
      });
    },
  };
}
