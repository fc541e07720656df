import { storage } from '@/core/device/storage';
import { DAY_MS, MINUTE_MS } from '@/core/format/calendar';

export const SESSION_MAX_AGE_MS = 7 * DAY_MS;

const EXPIRY_NOTICE_MS = 30 * MINUTE_MS;
const EXPIRED_KEY = 'velm:session:expired';

const startKey = (uid: string) => `velm:session:${uid}:startedAt`;
const isStartKey = (key: string) => key.startsWith('velm:session:') && key.endsWith(':startedAt');

/** The first look after a sign-in is what starts its clock. */
async function sessionStartedAt(uid: string): Promise<number> {
  const stored = Number(await storage.get(startKey(uid)));
  const now = Date.now();
  if (stored > 0) return Math.min(stored, now);
  await storage.set(startKey(uid), String(now));
  return now;
}

/** What is left of an account's sign-in on this device. A failing storage never ends one. */
export async function sessionRemainingMs(uid: string): Promise<number> {
  try {
    return (await sessionStartedAt(uid)) + SESSION_MAX_AGE_MS - Date.now();
  } catch {
    return SESSION_MAX_AGE_MS;
  }
}

/** Forgets when the account signed in, and returns whether that was known. Never rejects. */
export function clearSessionStart(): Promise<boolean> {
  return storage.removeWhere(isStartKey).catch(() => false);
}

/** Leaves a flag for the sign-in form that a sign-in expired. Never rejects. */
export async function markSessionExpired(): Promise<void> {
  await storage.set(EXPIRED_KEY, String(Date.now())).catch(() => {});
}

/** True, once, when a sign-in ended by age within the last half hour. */
export async function consumeSessionExpired(): Promise<boolean> {
  try {
    const expiredAt = Number(await storage.get(EXPIRED_KEY));
    await storage.remove(EXPIRED_KEY);
    return Date.now() - expiredAt < EXPIRY_NOTICE_MS;
  } catch {
    return false;
  }
}
