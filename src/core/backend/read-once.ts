import { doc, getDoc, getDocsFromServer } from 'firebase/firestore';

import type { RecordReader } from './fields';
import { db } from './firebase';
import { joinPath, toQuery, type Path, type QuerySpec } from './query-spec';
import { readSnapshot } from './sources';

/** Reads a document once; null when it does not exist or its path is not a safe one. */
export async function fetchDoc<T>(reader: RecordReader<T>, path: Path): Promise<T | null> {
  const joined = joinPath(path);
  if (joined === null) return null;
  const snapshot = await getDoc(doc(db, joined));
  return snapshot.exists() ? readSnapshot(reader, snapshot) : null;
}

/** Fails when offline: the cache alone would pass off part of the rows as all of them. */
export async function fetchRows<T>(reader: RecordReader<T>, spec: QuerySpec): Promise<T[]> {
  const query = toQuery(spec);
  if (!query) return [];
  return (await getDocsFromServer(query)).docs.map((snapshot) => readSnapshot(reader, snapshot));
}
