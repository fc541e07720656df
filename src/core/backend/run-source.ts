export interface SourceState<T> {
  /** The last result; undefined before the first. */
  value: T | undefined;
  loading: boolean;
  error: Error | null;
  confirmed: boolean;
}

/** How a source reports to its stream. Whatever it reports after being closed is dropped. */
export interface Sink<T> {
  answer: (value: T, confirmed: boolean) => void;
  /**
   * The server is out of reach, but the source keeps trying. A result already delivered is kept.
   */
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

/** After this much silence a read counts as unreachable. A result that still arrives is shown. */
const PATIENCE_MS = 15_000;

/** Opens a source and publishes its state, until it fails or the returned function is called. */
export function runSource<T>(
  source: Source<T>,
  publish: (change: Partial<SourceState<T>>) => void,
) {
  let ended = false;
  let answered = false;
  const report = (change: Partial<SourceState<T>>) => {
    if (!ended) publish({ loading: false, confirmed: false, ...change });
  };
  const stall = () => answered || report({ error: new UnreachableError() });
  const patience = setTimeout(stall, PATIENCE_MS);

  const stop = source.open({
    stall,
    answer(value, confirmed) {
      answered = true;
      report({ value, confirmed, error: null });
    },
    fail(error) {
      report({ error });
      ended = true;
    },
  });
  return () => {
    ended = true;
    clearTimeout(patience);
    stop();
  };
}
