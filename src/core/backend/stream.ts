import { useCallback, useState, useSyncExternalStore } from 'react';

interface StreamState<T> {
  /** The last answer; undefined before the first. */
  value: T | undefined;
  loading: boolean;
  error: Error | null;
  confirmed: boolean;
}

/** How a source reports to its stream. Whatever it reports after being closed is dropped. */
export interface Sink<T> {
  answer: (value: T, confirmed: boolean) => void;
  /** The server is out of reach, but the source keeps trying. An answer already given stands. */
  stall: () => void;
  /** The source has ended. */
  fail: (error: Error) => void;
}

/** Something that can be followed. Sources with the same key share one subscription. */
export interface Source<T> {
  key: string;
  open(sink: Sink<T>): () => void;
}

export class UnreachableError extends Error {
  constructor() {
    super('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
  }
}

/** After this much silence a read counts as unreachable. An answer that still arrives is shown. */
const PATIENCE_MS = 15_000;

const IDLE: StreamState<never> = { value: undefined, loading: false, error: null, confirmed: true };
const LOADING: StreamState<never> = { ...IDLE, loading: true, confirmed: false };

class Stream<T> {
  state: StreamState<T> = LOADING;
  readonly readers = new Set<() => void>();
  private stop?: () => void;

  constructor(private readonly source: Source<T>) {}

  open() {
    if (this.stop) return;
    let closed = false;
    let answered = false;
    const report = (change: Partial<StreamState<T>>) => {
      if (!closed) this.publish({ loading: false, confirmed: false, ...change });
    };
    const stall = () => answered || report({ error: new UnreachableError() });
    const patience = setTimeout(stall, PATIENCE_MS);

    const stopSource = this.source.open({
      answer: (value, confirmed) => {
        answered = true;
        report({ value, confirmed, error: null });
      },
      stall,
      fail: (error) => {
        report({ error });
        if (!closed) this.close();
      },
    });
    this.stop = () => {
      closed = true;
      clearTimeout(patience);
      stopSource();
    };
  }

  close() {
    this.stop?.();
    this.stop = undefined;
  }

  retry() {
    this.close();
    this.publish({ loading: true, error: null, confirmed: false });
    this.open();
  }

  private publish(change: Partial<StreamState<T>>) {
    this.state = { ...this.state, ...change };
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
