import { useCallback, useState, useSyncExternalStore } from 'react';

export interface StreamState<T> {
  /** The last answer; undefined before the first. */
  value: T | undefined;
  loading: boolean;
  error: Error | null;
}

/** How a source reports to its stream. Whatever it reports after being closed is dropped. */
export interface Sink<T> {
  answer: (value: T) => void;
  /** Nothing can be read for now, but the source keeps trying. */
  stall: (error: Error) => void;
  /** The source has ended. */
  fail: (error: Error) => void;
}

/** Something that can be followed. Sources with the same key share one subscription. */
export interface Source<T> {
  key: string;
  /** `afterFailure`: the last run failed, and its readers still show that. */
  open(sink: Sink<T>, afterFailure?: boolean): () => void;
}

const IDLE: StreamState<never> = { value: undefined, loading: false, error: null };
const LOADING: StreamState<never> = { value: undefined, loading: true, error: null };

/** One run of a source, from its opening to its end. */
interface Opening {
  stop?: () => void;
}

class Stream<T> {
  state: StreamState<T> = LOADING;
  readonly readers = new Set<() => void>();
  private opening: Opening | null = null;

  constructor(private readonly source: Source<T>) {}

  open() {
    if (this.opening) return;
    const opening: Opening = {};
    this.opening = opening;
    const report = (change: Partial<StreamState<T>>) => {
      if (this.opening === opening) this.publish({ ...this.state, loading: false, ...change });
    };

    const sink: Sink<T> = {
      answer: (value) => report({ value, error: null }),
      stall: (error) => report({ error }),
      fail: (error) => {
        report({ error });
        if (this.opening === opening) this.close();
      },
    };
    opening.stop = this.source.open(sink, this.state.error !== null);
  }

  close() {
    this.opening?.stop?.();
    this.opening = null;
  }

  retry() {
    this.close();
    this.publish({ ...this.state, loading: true, error: null });
    this.open();
  }

  private publish(state: StreamState<T>) {
    this.state = state;
    for (const notify of this.readers) notify();
  }
}

/** The open streams of one kind of value. A stream lives exactly as long as it has readers. */
export class StreamPool<T> {
  private readonly streams = new Map<string, Stream<T>>();

  stateOf(key: string): StreamState<T> {
    return this.streams.get(key)?.state ?? LOADING;
  }

  retry(key: string) {
    this.streams.get(key)?.retry();
  }

  follow(source: Source<T>, notify: () => void): () => void {
    const stream = this.streams.get(source.key) ?? new Stream(source);
    this.streams.set(source.key, stream);
    stream.readers.add(notify);
    // Also gives a failed stream another try, so that a long-lived reader cannot pin its error.
    stream.open();
    return () => {
      stream.readers.delete(notify);
      if (stream.readers.size > 0) return;
      stream.close();
      this.streams.delete(source.key);
    };
  }
}

/** Follows a source while the caller is mounted; never answers with the data of another key. */
export function useStream<T>(pool: StreamPool<T>, source: Source<T> | null) {
  const [followed, setFollowed] = useState(source);
  if (followed?.key !== source?.key) setFollowed(source);

  const subscribe = useCallback(
    (notify: () => void) => (followed ? pool.follow(followed, notify) : () => {}),
    [pool, followed],
  );
  const key = source?.key;
  const state = useSyncExternalStore(subscribe, () =>
    key === undefined ? IDLE : pool.stateOf(key),
  );
  const retry = useCallback(() => {
    if (key !== undefined) pool.retry(key);
  }, [pool, key]);

  return { ...state, retry };
}
