import { storage } from '@/core/device/storage';

/** The flag belongs to the device, not to an account: it survives sign-out. */
const INTRO_SEEN_KEY = 'velm:intro:v1';

/** Makes the next visit to the intro show its slides again. Never rejects. */
export const forgetIntroSeen = () => storage.remove(INTRO_SEEN_KEY).catch(() => {});
