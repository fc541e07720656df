/** Ends a request that takes longer: on a line that is connected but silent, it never would. */
export async function withinLimit<T>(ms: number, send: (signal: AbortSignal) => Promise<T>) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), ms);
  return send(limit.signal).finally(() => clearTimeout(timer));
}
