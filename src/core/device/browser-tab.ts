import { openAuthSessionAsync } from 'expo-web-browser';

import { appLink } from './app-link';
import { whileTabOpen, type TabOptions } from './open-tabs';

/**
 * Shows a page in an in-app browser tab and resolves once the tab has closed, whether the user
 * closed it or the page led to a link of this app. Rejects when no tab opens.
 */
export async function openBrowserTab(url: string, { followLink }: TabOptions = {}): Promise<void> {
  const show = () => openAuthSessionAsync(url, appLink('/'));
  await (followLink ? show() : whileTabOpen(show));
}
