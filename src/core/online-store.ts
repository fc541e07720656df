import { onForeground } from './device/foreground';

const OFFLINE_AFTER_MS = 2500;
const PROBE_INTERVAL_MS = 4000;
/**
 * The probes that get through before the database is taken to be stuck. It may just be slow, and would
 * have to start anew. After one that did not, the next is enough.
 */
const PATIENCE = 3;

interface Signals {
  /** Reports, for every response of the database, whether it came from the server. */
  watchDatabase(report: (fromServer: boolean) => void): () => void;
  /** Whether the outside world responds. Never rejects. */
  probe(): Promise<boolean>;
  /** Has the database try again at once, which by itself may wait a minute. */
  reconnect(): void;
}

/**
 * Decides whether the device is online. The database is slow to notice that the network is back,
 * so a probe decides until it does, and wakes it. Nothing runs while nobody listens.
 */
export function createOnlineStore({ watchDatabase, probe, reconnect }: Signals) {
  const listeners = new Set<() => void>();
  let online = true;
  let offlineTimer: ReturnType<typeof setTimeout> | undefined;
  let stopWatching: (() => void) | undefined;
  let stopProbing: (() => void) | undefined;

  function setOnline(next: boolean) {
    if (next === online) return;
    online = next;
    listeners.forEach((listener) => listener());
  }

  function startOutage() {
    setOnline(false);
    let asked = 0;
    let heard = 0;
    let answersLeft = PATIENCE;
    const ask = async () => {
      const question = ++asked;
      const reached = await probe();
      if (question < heard) return;
      heard = question;
      answersLeft = reached ? answersLeft - 1 : 1;
      if (answersLeft === 0) reconnect();
      setOnline(reached);
    };
    const timer = setInterval(ask, PROBE_INTERVAL_MS);
    const stopListening = onForeground(ask);
    void ask();
    stopProbing = () => {
      heard = Infinity;
      clearInterval(timer);
      stopListening();
    };
  }

  function endOutage() {
    clearTimeout(offlineTimer);
    stopProbing?.();
    offlineTimer = stopProbing = undefined;
    setOnline(true);
  }

  function report(fromServer: boolean) {
    if (fromServer) endOutage();
    else offlineTimer ??= setTimeout(startOutage, OFFLINE_AFTER_MS);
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
        endOutage();
      };
    },
  };
}
