import { Linking } from 'react-native';

import { dialLink, mailLink } from '@/core/outside-text';

/** Hands a web, phone, mail or maps link to the app that opens it; rejects when there is none. */
export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** As `openUrl`, but shows no error when no app handles the link. */
export function openUrlQuietly(url: string): void {
  openUrl(url).catch(() => {});
}

/** Hands a number to the phone's dialler. */
export function dial(phone: string): void {
  openUrlQuietly(dialLink(phone));
}

/** Hands an address to the phone's mail app. */
export function writeMail(address: string): void {
  openUrlQuietly(mailLink(address));
}
