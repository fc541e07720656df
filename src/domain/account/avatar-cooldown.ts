import { DAY_MS } from '@/core/format/calendar';

const COOLDOWN_MS = 7 * DAY_MS;

/** The days, rounded up, until the photo may be changed again; 0 when it may be now. */
export function avatarCooldownDaysLeft(
  account: { avatarUpdatedAt?: Date } | null | undefined,
  now: number,
): number {
  if (!account?.avatarUpdatedAt) return 0;
  // A phone whose clock is behind the server's must not be told to wait an eighth day.
  const elapsed = Math.max(0, now - account.avatarUpdatedAt.getTime());
  return Math.max(0, Math.ceil((COOLDOWN_MS - elapsed) / DAY_MS));
}
