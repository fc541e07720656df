import { storage } from '@/core/device/storage';

/** The flag belongs to the device, not to an account: it survives sign-out. */
const INTRO_SEEN_KEY = 'velm:intro:v1';

/** Whether this device has been through the intro. Storage that cannot be read counts as no. */
export async function hasSeenIntro(): Promise<boolean> {
  return (await storage.get(INTRO_SEEN_KEY).catch(() => null)) !== null;
}

/** Makes later visits to the intro pass straight on. Never rejects. */
export const markIntroSeen = () => storage.set(INTRO_SEEN_KEY, '1').catch(() => {});

/** Makes the next visit to the intro show its slides again. Never rejects. */
export const forgetIntroSeen = () => storage.remove(INTRO_SEEN_KEY).catch(() => {});
