import { useState } from 'react';

import { errorCode } from './error-message';
import type { RecordReader } from './fields';
import { isComplete, safePath, type Path, type QuerySpec } from './query-spec';
import { UnreachableError } from './run-source';
import { documentSource, querySource } from './sources';
import { StreamPool, useStream } from './stream';

/** What every read reports beside its data. `readPhase` names the four cases. */
export interface ReadStatus {
  /** Still waiting. It always ends: a server that stays silent becomes an `error`. */
  loading: boolean;
  /** The read was refused, or the server is out of reach and nothing is cached. */
  error: Error | null;
  /**
   * The server has confirmed this data, and the SDK has not missed it since. That takes some 20
   * seconds after the connection drops and minutes after it falls silent, so a change may still be
   * on its way. False for cached data, and while a write to it is only queued.
   */
  confirmed: boolean;
  retry: () => void;
}

interface DocOptions {
  /** Keep what was last received when the read fails. By default it is dropped. */
  keepOnError?: boolean;
}

interface QueryOptions<T> extends DocOptions {
  /**
   * Paint from this offline cache entry until the first live result, and keep the entry fresh. Every
   * account on the device is shown it, so it is only for what all may read.
   */
  publicCache?: string;
  /** Which rows go into that entry; all by default. */
  worthCaching?: (row: T) => boolean;
  /**
   * While a changed query loads, keep showing the rows of the last one that had the same
   * `keepWithin`. Pass the uid to page through an account's list without it blinking.
   */
  keepWithin?: string;
}

const NO_ROWS: never[] = [];

const pools = new WeakMap<object, { document: unknown; query: unknown }>();

function poolsOf<T>(reader: RecordReader<T>) {
  const pair = pools.get(reader) ?? { document: new StreamPool(), query: new StreamPool() };
  pools.set(reader, pair);
  // Only this function fills the map, and it files each pair under the reader that types it.
  return pair as { document: StreamPool<T | null>; query: StreamPool<T[]> };
}

/**
 * Follows one document. `data` is null while loading and when there is no such document. A path
 * with a missing or unsafe id opens no read and counts as not found.
 */
export function useLiveDoc<T>(
  reader: RecordReader<T>,
  path: Path | null,
  { keepOnError = false }: DocOptions = {},
): ReadStatus & { data: T | null } {
  const joined = path && safePath(path);
  const source = joined === null ? null : documentSource(reader, joined);
  const { value = null, ...status } = useStream(poolsOf(reader).document, source);
  return { data: status.error && !keepOnError ? null : value, ...status };
}

/**
 * Follows a query. One that is null, or that lacks an id in its path or a value in a filter
 * (`undefined`), opens no read and has no rows. The rows are shared: copy them before sorting.
 */
export function useLiveQuery<T>(
  reader: RecordReader<T>,
  spec: QuerySpec | null,
  { keepOnError = false, publicCache, worthCaching, keepWithin }: QueryOptions<T> = {},
): ReadStatus & { rows: readonly T[] } {
  const source =
    spec && isComplete(spec) ? querySource(reader, spec, publicCache, worthCaching) : null;
  const { value, ...status } = useStream(poolsOf(reader).query, source);

  const [held, setHeld] = useState<{ within: string; rows: T[] }>();
  if (keepWithin !== undefined && value && value !== held?.rows) {
    setHeld({ within: keepWithin, rows: value });
  }
  const earlier = source && held?.within === keepWithin ? held?.rows : undefined;

  const rows = status.error && !keepOnError ? undefined : (value ?? earlier);
  return { rows: rows ?? NO_ROWS, ...status };
}

type Progress = Pick<ReadStatus, 'loading' | 'error'>;

/** An unreachable read keeps trying and recovers by itself; a refused one has ended until `retry`. */
export function readPhase({ loading, error }: Progress) {
  if (error) return error instanceof UnreachableError ? 'unreachable' : 'refused';
  return loading ? 'waiting' : 'answered';
}

/** Only a result, confirmed or cached, may be shown as a sum, a count or "none". */
export const isAnswered = (read: Progress) => readPhase(read) === 'answered';

/** Whether the server has yet to respond. A gate redirects nobody before it has. */
export const isUndecided = (read: Progress) => ['waiting', 'unreachable'].includes(readPhase(read));

/** For a page opened by id: the rules deny a missing document just as they do another account's. */
export const unlessDenied = (error: Error | null) =>
  errorCode(error) === 'permission-denied' ? null : error;

/** Several reads as one: loaded and confirmed when all are, and retrying those that failed. */
export function combineReads(...reads: ReadStatus[]): ReadStatus {
  const failed = reads.filter((read) => read.error);
  return {
    loading: reads.some((read) => read.loading),
    error: (failed.find((read) => readPhase(read) === 'refused') ?? failed[0])?.error ?? null,
    confirmed: reads.every((read) => read.confirmed),
    retry: () => failed.forEach((read) => read.retry()),
  };
}
