/**
 * Gives up work that takes longer, as it may for ever on a line that is connected but silent. The
 * signal aborts a request; what cannot be aborted is left to itself.
 */
export function withinLimit<T>(ms: number, start: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const request = new AbortController();
  return new Promise((resolve, reject) => {
    const limit = setTimeout(() => {
      reject(Object.assign(new Error(`No answer in ${ms} ms.`), { code: 'unavailable' }));
      request.abort();
    }, ms);
    void start(request.signal)
      .then(resolve, reject)
      .finally(() => clearTimeout(limit));
  });
}
