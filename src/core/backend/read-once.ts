import {
  doc,
  getCountFromServer,
  getDoc,
  getDocFromServer,
  getDocsFromServer,
} from 'firebase/firestore';

import { withinLimit } from '@/core/time-limit';

import { isSilence, NO_CONNECTION } from './failure';
import type { RecordReader } from './fields';
import { db } from './firebase';
import { safePath, toQuery, type Path, type QuerySpec } from './query-spec';
import { readSnapshot } from './sources';

/** How long a one-off read may take, since the SDK sets no limit on a silent server. */
const READ_WAIT_MS = 10_000;

const inTime = <T>(read: Promise<T>) =>
  withinLimit(READ_WAIT_MS, () => read).catch((failure: unknown) => {
    throw isSilence(failure) ? new Error(NO_CONNECTION, { cause: failure }) : failure;
  });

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
  const snapshot = await inTime((confirmed ? getDocFromServer : getDoc)(doc(db, joined)));
  return snapshot.exists() ? readSnapshot(reader, snapshot) : null;
}

/** Fails when offline: the cache alone would pass off part of the rows as all of them. */
export async function fetchRows<T>(reader: RecordReader<T>, spec: QuerySpec): Promise<T[]> {
  const query = toQuery(spec);
  if (!query) return [];
  return (await getDocsFromServer(query)).docs.map((snapshot) => readSnapshot(reader, snapshot));
}

/** The most that the protocol can ask for, less one. */
const NO_LIMIT = 2 ** 31 - 2;

/**
 * Reads the rows as the server has them at this moment, for a write or an export that holds the screen
 * meanwhile. The SDK answers a query that is also followed live from that read, however far it lags,
 * so this one asks for one row more.
 */
export async function fetchInTime<T>(
  reader: RecordReader<T>,
  { limit = NO_LIMIT, ...spec }: QuerySpec,
): Promise<T[]> {
  const rows = await inTime(fetchRows(reader, { ...spec, limit: limit + 1 }));
  return rows.slice(0, limit);
}

/**
 * Reads a document as the server has it at this moment; null when it does not exist. Asked for by its
 * path, one that a live read follows would come from that read, however far it lags.
 */
export async function fetchRecord<T>(reader: RecordReader<T>, path: Path): Promise<T | null> {
  const where = [['__name__', '==', path.at(-1)]] as const;
  const [row = null] = await fetchInTime(reader, { from: path.slice(0, -1), where });
  return row;
}

/** The server counts the matching documents without sending them. */
export async function fetchCount(spec: QuerySpec): Promise<number> {
  const query = toQuery(spec);
  return query ? (await getCountFromServer(query)).data().count : 0;
}
