import { router } from 'expo-router';

import { delay } from '@/core/delay';

import { whileTabOpen, type TabOptions } from './open-tabs';

const WATCH_INTERVAL_MS = 50;

/** The path of this app that a popup has reached, if any. */
function reachedPath(popup: Window): string | null {
  try {
    const { origin, pathname, search } = popup.location;
    return origin === window.location.origin ? pathname + search : null;
  } catch {
    // The address of another site's page cannot be read.
    return null;
  }
}

async function showPopup(url: string, followLink?: boolean): Promise<void> {
  if (!/^https?:\/\//i.test(url)) throw new Error('Only a web page opens in a browser tab.');
  const popup = window.open(url, '_blank', 'popup,width=420,height=760');
  if (!popup) throw new Error('The browser blocked the popup.');

  while (!popup.closed) {
    await delay(WATCH_INTERVAL_MS);
    const path = reachedPath(popup);
    if (!path) continue;
    popup.close();
    if (followLink) router.navigate(path);
    return;
  }
}

/** A popup stands in for the tab, and closes at a link of this app as the tab does. */
export async function openBrowserTab(url: string, { followLink }: TabOptions = {}): Promise<void> {
  const show = () => showPopup(url, followLink);
  await (followLink ? show() : whileTabOpen(show));
}
