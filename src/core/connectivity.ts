import { disableNetwork, doc, enableNetwork, onSnapshot } from 'firebase/firestore';
import { useSyncExternalStore } from 'react';

import { settings } from '@/settings';

import { db } from './backend/firebase';
import { createOnlineStore } from './online-store';
import { withinLimit } from './time-limit';

/** A line this silent counts as gone. It may just be slow, so a call is refused only after more. */
const OFFLINE_WAIT_MS = 4000;
const REFUSAL_WAIT_MS = 15_000;

async function probe(wait: number) {
  try {
    // Any response will do, even one that a browser may not read.
    const url = `${settings.webSiteUrl}/robots.txt?t=${Date.now()}`;
    await withinLimit(wait, (signal) => fetch(url, { method: 'HEAD', mode: 'no-cors', signal }));
    return true;
  } catch {
    return false;
  }
}

const store = createOnlineStore({
  probe: () => probe(OFFLINE_WAIT_MS),
  reconnect: () => void renewLiveReads(),
  watchDatabase: (report) =>
    onSnapshot(
      doc(db, 'public/landingStats'),
      { includeMetadataChanges: true },
      ({ metadata }) => report(!metadata.fromCache),
      () => report(false),
    ),
});

/** Keeps `canSend` true to the facts on screens that do not show whether the device is online. */
export const watchConnection = () => store.subscribe(() => {});

/** Whether the device is taken to be online, live. */
export function useOnline(): boolean {
  return useSyncExternalStore(store.subscribe, store.isOnline);
}

/** Whether a request can leave the device, whose line may have come back a moment ago. */
export const canSend = async () => store.isOnline() || probe(REFUSAL_WAIT_MS);

/**
 * Connects every live read anew. Its data counts as unconfirmed until the server responds, where the
 * SDK by itself takes some 20 seconds to notice that a line has gone, and minutes if it is silent.
 */
export async function renewLiveReads() {
  await disableNetwork(db);
  await enableNetwork(db);
}
