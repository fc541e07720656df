import { doc, onSnapshot, type DocumentSnapshot, type QuerySnapshot } from 'firebase/firestore';

import { readCache, writeCache } from '@/core/offline-cache';

import { readStoredRows, type RecordReader } from './fields';
import { auth, db } from './firebase';
import { toQuery, type QuerySpec } from './query-spec';
import type { Sink, Source } from './stream';

// Metadata changes tell when the server confirms what the SDK had only assumed.
const WITH_METADATA = { includeMetadataChanges: true };

const SERVER_WAIT_MS = 2500;

/**
 * The queries and documents that the server has sent to each account. The SDK's memory is an answer
 * for these alone: for any other it holds what other reads, or other accounts, happened to bring in.
 * Its "nothing" is never an answer.
 */
const received = new Set<string>();
const forAccount = (key: string) => `${auth.currentUser?.uid} ${key}`;

function listen<Snapshot extends DocumentSnapshot | QuerySnapshot, T>(
  key: string,
  sink: Sink<T>,
  subscribe: (next: (snapshot: Snapshot) => void, fail: (error: Error) => void) => () => void,
  read: (snapshot: Snapshot) => T,
) {
  let answered = false;
  let wait: ReturnType<typeof setTimeout> | undefined;

  function next(snapshot: Snapshot) {
    clearTimeout(wait);
    const { fromCache, hasPendingWrites } = snapshot.metadata;
    if (!fromCache) received.add(forAccount(key));
    const isDocument = 'exists' in snapshot;
    const known =
      received.has(forAccount(key)) && (isDocument ? snapshot.exists() : !snapshot.empty);
    const answer = () => {
      answered = true;
      sink.answer(read(snapshot), !fromCache && !hasPendingWrites);
    };
    // A remembered list may be out of date, so the server gets a moment to speak first.
    if (answered || !fromCache || (known && isDocument)) answer();
    else wait = setTimeout(known ? answer : sink.stall, SERVER_WAIT_MS);
  }

  const stop = subscribe(next, (error) => {
    received.delete(forAccount(key));
    sink.fail(error);
  });
  return () => {
    clearTimeout(wait);
    stop();
  };
}

export function readSnapshot<T>(reader: RecordReader<T>, snapshot: DocumentSnapshot): T {
  return reader.read(snapshot.id, snapshot.data() ?? {}, snapshot.ref.path);
}

export function documentSource<T>(reader: RecordReader<T>, path: string): Source<T | null> {
  return {
    key: path,
    open(sink) {
      let data: T | null = null;
      return listen(
        path,
        sink,
        (next, fail) => onSnapshot(doc(db, path), WITH_METADATA, next, fail),
        (snapshot: DocumentSnapshot) => {
          const latest = snapshot.exists() ? readSnapshot(reader, snapshot) : null;
          if (JSON.stringify(latest) !== JSON.stringify(data)) data = latest;
          return data;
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
  const key = JSON.stringify([spec, cacheName]);
  return {
    key,
    open(sink) {
      const query = toQuery(spec);
      if (!query) return () => {};

      let rows: T[] | undefined;
      // Unchanged documents keep their row object, so that memoised list rows do not render again.
      const rowsByPath = new Map<string, T>();

      if (cacheName) {
        void readCache(cacheName).then((stored) => {
          if (!rows && Array.isArray(stored)) sink.answer(readStoredRows(reader, stored), false);
        });
      }

      function rowOf(document: DocumentSnapshot) {
        const row = rowsByPath.get(document.ref.path) ?? readSnapshot(reader, document);
        rowsByPath.set(document.ref.path, row);
        received.add(forAccount(document.ref.path));
        return row;
      }

      return listen(
        key,
        sink,
        (next, fail) => onSnapshot(query, WITH_METADATA, next, fail),
        (snapshot: QuerySnapshot) => {
          const changes = snapshot.docChanges();
          for (const change of changes) rowsByPath.delete(change.doc.ref.path);
          if (!rows || changes.length > 0) rows = snapshot.docs.map(rowOf);
          if (cacheName && !snapshot.metadata.fromCache) {
            writeCache(cacheName, rows.filter(worthCaching));
          }
          return rows;
        },
      );
    },
  };
}
