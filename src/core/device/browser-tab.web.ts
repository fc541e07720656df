import { delay } from '@/core/delay';

const WATCH_INTERVAL_MS = 50;

function isBackInApp(popup: Window): boolean {
  try {
    return popup.location.origin === window.location.origin;
  } catch {
    // The address of another site's page cannot be read.
    return false;
  }
}

/** A popup stands in for the tab, and closes at a link of this app as the tab does. */
export async function openBrowserTab(url: string): Promise<void> {
  if (!/^https?:\/\//i.test(url)) throw new Error('Only a web page opens in a browser tab.');
  const popup = window.open(url, '_blank', 'popup,width=420,height=760');
  if (!popup) throw new Error('The browser blocked the popup.');

  while (!popup.closed) {
    await delay(WATCH_INTERVAL_MS);
    if (isBackInApp(popup)) return popup.close();
  }
}
