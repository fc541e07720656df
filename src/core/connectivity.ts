import { doc, onSnapshot } from 'firebase/firestore';
import { useSyncExternalStore } from 'react';

import { settings } from '@/settings';

import { db } from './backend/firebase';
import { createOnlineStore } from './online-store';

const PROBE_TIMEOUT_MS = 4000;

const store = createOnlineStore({
  watchDatabase: (report) =>
    onSnapshot(
      doc(db, 'public/landingStats'),
      { includeMetadataChanges: true },
      ({ metadata }) => report(!metadata.fromCache),
      () => report(false),
    ),

  async probe() {
    const request = new AbortController();
    const timeout = setTimeout(() => request.abort(), PROBE_TIMEOUT_MS);
    try {
      // Any response will do, even one that a browser may not read.
      await fetch(`${settings.webSiteUrl}/robots.txt?t=${Date.now()}`, {
        method: 'HEAD',
        mode: 'no-cors',
        signal: request.signal,
      });
      return true;
    } catch {
      return false;
    } finally {
      clearTimeout(timeout);
    }
  },
});

/** Whether the device is taken to be online. */
export const { isOnline } = store;

/** Keeps `isOnline` true to the facts on screens that do not show it. */
export const watchConnection = () => store.subscribe(() => {});

/** The same, live. */
export function useOnline(): boolean {
  return useSyncExternalStore(store.subscribe, store.isOnline);
}
