import { useCallback, useState, useSyncExternalStore } from 'react';

import { runSource, type Source, type SourceState } from './run-source';

const IDLE: SourceState<never> = { value: undefined, loading: false, error: null, confirmed: true };
const LOADING: SourceState<never> = { ...IDLE, loading: true, confirmed: false };

class Stream<T> {
  state: SourceState<T> = LOADING;
  readonly readers = new Set<() => void>();
  close = () => {};

  constructor(private readonly source: Source<T>) {}

  open() {
    const closeEarlier = this.close;
    this.close = runSource(this.source, (change) => this.publish(change));
    // Last, because the database drops an unfinished download with its only listener.
    closeEarlier();
  }

  publish(change: Partial<SourceState<T>>) {
    this.state = { ...this.state, ...change };
    for (const notify of this.readers) notify();
  }
}

/** The open streams of one kind of value. A stream lives exactly as long as it has readers. */
export class StreamPool<T> {
  private readonly streams = new Map<string, Stream<T>>();

  stateOf(key: string): SourceState<T> {
    return this.streams.get(key)?.state ?? LOADING;
  }

  retry(key: string) {
    const stream = this.streams.get(key);
    stream?.publish({ loading: true, error: null, confirmed: false });
    stream?.open();
  }

  follow(source: Source<T>, notify: () => void): () => void {
    const stream = this.streams.get(source.key) ?? new Stream(source);
    this.streams.set(source.key, stream);
    stream.readers.add(notify);
    // A failed stream gets another try, so that a long-lived reader cannot pin its error.
    if (stream.readers.size === 1 || stream.state.error) stream.open();
    return () => {
      stream.readers.delete(notify);
      if (stream.readers.size > 0) return;
      stream.close();
      this.streams.delete(source.key);
    };
  }
}

/** Follows a source while the caller is mounted; never returns the data of another key. */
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
