import { useState } from 'react';

import { errorCode } from './error-message';
import type { RecordReader } from './fields';
import type { ReadStatus } from './live';
import type { QuerySpec } from './query-spec';
import { fetchRows } from './read-once';
import type { Source } from './run-source';
import { StreamPool, useStream } from './stream';

function fetchSource<T>(key: string, load: () => Promise<T>): Source<T> {
  return {
    key,
    open(sink) {
      load().then(
        (value) => sink.answer(value, true),
        (error: Error) =>
          errorCode(error).endsWith('unavailable') ? sink.stall() : sink.fail(error),
      );
      return () => {};
    },
  };
}

export interface Fetched<T> extends ReadStatus {
  /** Undefined before the first result and after a failure; the last result while refreshing. */
  data: T | undefined;
  /** Loads again. Only the latest load counts. */
  refresh: () => void;
}

/**
 * Loads once on mount and whenever `key` changes; a null key loads nothing. `load` is taken when
 * the key changes, so the key must name everything that it depends on.
 */
export function useFetched<T>(key: string | null, load: () => Promise<T>): Fetched<T> {
  const [pool] = useState(() => new StreamPool<T>());
  const { value, ...status } = useStream(pool, key === null ? null : fetchSource(key, load));

  // The stream keeps its last result through a failure; a retry must not bring that back.
  const [outdated, setOutdated] = useState<T>();
  if (status.error && value !== outdated) setOutdated(() => value);
  const failed = status.error !== null || (status.loading && value === outdated);

  return { ...status, data: failed ? undefined : value, refresh: status.retry };
}

const NO_ROWS: never[] = [];

/** Reads a query from the server once. A null query reads nothing and has no rows. */
export function useFetchedRows<T>(reader: RecordReader<T>, spec: QuerySpec | null) {
  const { data, ...status } = useFetched<readonly T[]>(spec && JSON.stringify(spec), async () =>
    spec ? fetchRows(reader, spec) : NO_ROWS,
  );
  return { rows: data ?? NO_ROWS, ...status };
}
