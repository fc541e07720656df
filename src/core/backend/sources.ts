import { doc, onSnapshot, type DocumentSnapshot, type QuerySnapshot } from 'firebase/firestore';

import { readCache, writeCache } from '@/core/offline-cache';

import { readStoredRows, type RecordReader } from './fields';
import { db } from './firebase';
import { toQuery, type QuerySpec } from './query-spec';
import type { Source } from './stream';

// Metadata changes tell when the server confirms what the SDK had only assumed.
const WITH_METADATA = { includeMetadataChanges: true };

/** Offline, the SDK answers "nothing" for what it never saw. That must not pass for a fact. */
const unreachable = () => new Error('Уншихад алдаа гарлаа. Дахин оролдоно уу.');

/**
 * The SDK first answers a query with the rows that other queries happened to bring in. A sum over
 * those would be wrong, so they show only when the server has kept silent for this long.
 */
const SERVER_WAIT_MS = 2500;

export function readSnapshot<T>(reader: RecordReader<T>, snapshot: DocumentSnapshot): T {
  return reader.read(snapshot.id, snapshot.data({ serverTimestamps: 'estimate' }) ?? {});
}

export function documentSource<T>(reader: RecordReader<T>, path: string): Source<T | null> {
  return {
    key: path,
    open(sink) {
      let shown: string | undefined;
      return onSnapshot(
        doc(db, path),
        WITH_METADATA,
        (snapshot) => {
          if (shown === undefined && snapshot.metadata.fromCache && !snapshot.exists()) {
            return sink.stall(unreachable());
          }
          const data = snapshot.exists() ? readSnapshot(reader, snapshot) : null;
          const content = JSON.stringify(data);
          if (content === shown) return;
          shown = content;
          sink.answer(data);
        },
        sink.fail,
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
      let closed = false;
      let patience: ReturnType<typeof setTimeout> | undefined;
      // Unchanged documents keep their row object, so that memoised list rows do not redraw.
      const rowsByPath = new Map<string, T>();

      if (cacheName) {
        void readCache(cacheName).then((stored) => {
          if (answered || closed || !Array.isArray(stored)) return;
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
        if (cacheName && !snapshot.metadata.fromCache)
          writeCache(cacheName, rows.filter(worthCaching));
        if (answered && changes.length === 0) return;
        answered = true;
        sink.answer(rows);
      }

      function settleForLess(snapshot: QuerySnapshot) {
        if (painted) return;
        if (snapshot.empty) sink.stall(unreachable());
        else take(snapshot);
      }

      const stop = onSnapshot(
        query,
        WITH_METADATA,
        (snapshot) => {
          clearTimeout(patience);
          if (answered || !snapshot.metadata.fromCache) take(snapshot);
          else if (snapshot.empty) settleForLess(snapshot);
          else patience = setTimeout(settleForLess, SERVER_WAIT_MS, snapshot);
        },
        (error) => {
          clearTimeout(patience);
          sink.fail(error);
        },
      );

      return () => {
        closed = true;
        clearTimeout(patience);
        stop();
      };
    },
  };
}
