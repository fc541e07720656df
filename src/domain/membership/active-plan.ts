import { DAY_MS } from '@/core/format/calendar';

import type { Subscription } from './records';

/** Whether a status is one under which a plan can still count: paid and running, or in its grace days. */
export const isRunningStatus = (status: string | undefined) =>
  status === 'active' || status === 'grace';

/** Whether a subscription gives access at the instant `now`. */
export function isPlanActive(
  sub: Partial<Pick<Subscription, 'status' | 'expiresAt'>> | null,
  graceDays: number,
  now = Date.now(),
): boolean {
  if (!sub?.expiresAt || !isRunningStatus(sub.status)) return false;
  const graceMs = sub.status === 'grace' ? graceDays * DAY_MS : 0;
  return sub.expiresAt.getTime() + graceMs > now;
}

/** The days to an expiry, in spans of 24 hours; a begun one counts. 0 for a day after it, then less. */
export const daysUntil = (expiresAt: Date, now: number) =>
  Math.ceil((expiresAt.getTime() - now) / DAY_MS);
