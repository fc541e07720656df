import { renewLiveReads } from './connectivity';
import { delay } from './delay';
import { useAction } from './use-action';

/** A spinner that vanishes at once looks as if nothing had happened. */
const MIN_SPINNER_MS = 600;

async function resynchronise(extra?: () => Promise<unknown>) {
  await renewLiveReads();
  await extra?.();
}

/**
 * Pull-to-refresh: brings every live read back in step with the server, then runs `extra` for what
 * is not live. Failures are ignored.
 */
export function useRefreshing(extra?: () => Promise<unknown>) {
  const { busy, run } = useAction(() =>
    Promise.allSettled([resynchronise(extra), delay(MIN_SPINNER_MS)]),
  );
  return { refreshing: busy, onRefresh: run };
}
