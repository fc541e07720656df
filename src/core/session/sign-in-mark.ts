// The identity service keeps an account signed in from the moment its password is accepted, while
// the e-mail code is still to come. This mark spans that gap, also across restarts.
import { storage } from '@/core/device/storage';

const MARK_KEY = 'velm:session:unfinished';

const listeners = new Set<() => void>();
/** Holds for this run even when the storage fails. */
let markedHere = false;

/** None of these rejects. */
export const signInMark = {
  async set() {
    markedHere = true;
    await storage.set(MARK_KEY, '1').catch(() => {});
  },

  async isSet() {
    return markedHere || Boolean(await storage.get(MARK_KEY).catch(() => null));
  },

  async remove() {
    await storage.remove(MARK_KEY).catch(() => {});
    markedHere = false;
    listeners.forEach((listener) => listener());
  },

  onRemoved: (listener: () => void) => void listeners.add(listener),
};
