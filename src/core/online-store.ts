import { onForeground } from './device/foreground';

const OFFLINE_AFTER_MS = 2500;
const PROBE_INTERVAL_MS = 4000;

interface Signals {
  /** Reports, for every answer of the database, whether it came from the server. */
  watchDatabase(report: (fromServer: boolean) => void): () => void;
  /** Whether the outside world answers. Never rejects. */
  probe(): Promise<boolean>;
}

/**
 * Decides whether the device is online. The database is slow to notice that the network is back,
 * so while offline a probe asks as well. Nothing runs while nobody listens.
 */
export function createOnlineStore({ watchDatabase, probe }: Signals) {
  const listeners = new Set<() => void>();
  let online = true;
  let offlineTimer: ReturnType<typeof setTimeout> | undefined;
  let stopWatching: (() => void) | undefined;
  let stopProbing: (() => void) | undefined;

  function setOnline(next: boolean) {
    clearTimeout(offlineTimer);
    offlineTimer = undefined;
    if (next === online) return;
    online = next;
    stopProbing?.();
    stopProbing = online ? undefined : startProbing();
    listeners.forEach((listener) => listener());
  }

  function startProbing() {
    let probing = true;
    const ask = async () => {
      if ((await probe()) && probing) setOnline(true);
    };
    const timer = setInterval(ask, PROBE_INTERVAL_MS);
    const stopListening = onForeground(ask);
    void ask();
    return () => {
      probing = false;
      clearInterval(timer);
      stopListening();
    };
  }

  function report(fromServer: boolean) {
    if (fromServer) setOnline(true);
    else offlineTimer ??= setTimeout(() => setOnline(false), OFFLINE_AFTER_MS);
  }

  return {
    isOnline: () => online,
    subscribe(listener: () => void) {
      listeners.add(listener);
      stopWatching ??= watchDatabase(report);
      return () => {
        listeners.delete(listener);
        if (listeners.size > 0) return;
        stopWatching?.();
        stopWatching = undefined;
        setOnline(true);
      };
    },
  };
}
