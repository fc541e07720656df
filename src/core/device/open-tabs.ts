export interface TabOptions {
  /** The app goes where the link that closes the tab leads. By default it stays where it is. */
  followLink?: boolean;
}

/** Android reports the closing of a tab and the link that closed it separately, in either order. */
const LATE_LINK_MS = 3000;

let openTabs = 0;
let lastTab: Promise<unknown> = Promise.resolve();

/** Counts a browser tab as open until it has closed and the link that closed it has had time to arrive. */
export async function whileTabOpen(show: () => Promise<unknown>): Promise<void> {
  openTabs += 1;
  lastTab = show();
  try {
    await lastTab;
  } finally {
    setTimeout(() => (openTabs -= 1), LATE_LINK_MS);
  }
}

/** Whether a screen of this run of the app is waiting for a browser tab. */
export const isTabOpen = () => openTabs > 0;

/** Resolves once no such tab hides the app any more. */
export const tabClosed = () => lastTab.catch(() => undefined);
