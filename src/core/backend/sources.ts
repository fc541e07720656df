import { doc, onSnapshot, type DocumentSnapshot, type QuerySnapshot } from 'firebase/firestore';

import { readCache, writeCache } from '@/core/offline-cache';

import { readStoredRows, type RecordReader } from './fields';
import { db } from './firebase';
import { toQuery, type QuerySpec } from './query-spec';
import { recall, remember } from './received';
import type { Sink, Source } from './run-source';

// Metadata changes tell when the server confirms what the SDK had only assumed.
const WITH_METADATA = { includeMetadataChanges: true };

const SERVER_WAIT_MS = 2500;

/** Passes on no snapshot before the server has responded, and calls `onSilence` if it is slow to. */
function listen<Snapshot extends DocumentSnapshot | QuerySnapshot, T>(
  key: string,
  sink: Sink<T>,
  subscribe: (next: (snapshot: Snapshot) => void, fail: (error: Error) => void) => () => void,
  read: (snapshot: Snapshot) => T,
  onSilence = sink.stall,
) {
  let heard = false;
  let wait: ReturnType<typeof setTimeout> | undefined;

  function next(snapshot: Snapshot) {
    clearTimeout(wait);
    const { fromCache, hasPendingWrites } = snapshot.metadata;
    const confirmed = !fromCache && !hasPendingWrites;
    if (confirmed) remember(key, 'docs' in snapshot ? snapshot.docs : [snapshot]);
    heard ||= !fromCache;
    if (heard) sink.answer(read(snapshot), confirmed);
    else wait = setTimeout(onSilence, SERVER_WAIT_MS);
  }

  const stop = subscribe(next, (error) => {
    clearTimeout(wait);
    remember(key, []);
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
      function read(snapshot: DocumentSnapshot) {
        const latest = snapshot.exists() ? readSnapshot(reader, snapshot) : null;
        if (JSON.stringify(latest) !== JSON.stringify(data)) data = latest;
        return data;
      }

      const [remembered] = recall(path);
      if (remembered?.exists()) sink.answer(read(remembered), false);
      const ref = doc(db, path);
      return listen(path, sink, (next, fail) => onSnapshot(ref, WITH_METADATA, next, fail), read);
    },
  };
}

export function querySource<T>(
  reader: RecordReader<T>,
  spec: QuerySpec,
  publicCache?: string,
  worthCaching: (row: T) => boolean = () => true,
): Source<T[]> {
  const key = JSON.stringify([spec, publicCache]);
  return {
    key,
    open(sink) {
      const query = toQuery(spec);
      if (!query) return () => {};

      let rows: T[] | undefined;
      // Unchanged documents keep their row object, so that memoised list rows do not render again.
      const rowsByPath = new Map<string, T>();
      function rowOf(document: DocumentSnapshot) {
        const row = rowsByPath.get(document.ref.path) ?? readSnapshot(reader, document);
        rowsByPath.set(document.ref.path, row);
        return row;
      }

      function read(snapshot: QuerySnapshot) {
        const changes = snapshot.docChanges();
        for (const change of changes) rowsByPath.delete(change.doc.ref.path);
        if (!rows || changes.length > 0) rows = snapshot.docs.map(rowOf);
        if (publicCache && !snapshot.metadata.fromCache) {
          writeCache(publicCache, rows.filter(worthCaching));
        }
        return rows;
      }

      // A cached list may be out of date, so the server gets a moment to respond first.
      function onSilence() {
        const remembered = recall(key).map((document) => readSnapshot(reader, document));
        if (remembered.length > 0) sink.answer(remembered, false);
        else sink.stall();
      }

      if (publicCache) {
        void readCache(publicCache).then((stored) => {
          if (!rows && Array.isArray(stored)) sink.answer(readStoredRows(reader, stored), false);
        });
      }
      return listen(
        key,
        sink,
        (next, fail) => onSnapshot(query, WITH_METADATA, next, fail),
        read,
        onSilence,
      );
    },
  };
}
