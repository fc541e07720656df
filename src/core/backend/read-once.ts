import {
  doc,
  getCountFromServer,
  getDoc,
  getDocFromServer,
  getDocsFromServer,
} from 'firebase/firestore';

import type { RecordReader } from './fields';
import { db } from './firebase';
import { safePath, toQuery, type Path, type QuerySpec } from './query-spec';
import { readSnapshot } from './sources';

/**
 * Reads a document once; null when it does not exist or its path is not a safe one. Offline it may
 * return a cached copy, unless the result must be `confirmed` by the server.
 */
export async function fetchDoc<T>(
  reader: RecordReader<T>,
  path: Path,
  { confirmed = false } = {},
): Promise<T | null> {
  const joined = safePath(path);
  if (joined === null) return null;
  const snapshot = await (confirmed ? getDocFromServer : getDoc)(doc(db, joined));
  return snapshot.exists() ? readSnapshot(reader, snapshot) : null;
}

/** Fails when offline: the cache alone would pass off part of the rows as all of them. */
export async function fetchRows<T>(reader: RecordReader<T>, spec: QuerySpec): Promise<T[]> {
  const query = toQuery(spec);
  if (!query) return [];
  return (await getDocsFromServer(query)).docs.map((snapshot) => readSnapshot(reader, snapshot));
}

/** The server counts the matching documents without sending them. */
export async function fetchCount(spec: QuerySpec): Promise<number> {
  const query = toQuery(spec);
  return query ? (await getCountFromServer(query)).data().count : 0;
}
