import { delay } from '@/core/delay';

export interface PollOptions {
  attempts: number;
  delayMs: number;
  /** Asked before every attempt: whether the caller still wants the result. */
  isAlive?: () => boolean;
}

/** Polls until the check returns true or the attempts run out. A failed attempt counts as false. */
export async function pollUntil(
  ask: () => Promise<boolean>,
  { attempts, delayMs, isAlive = () => true }: PollOptions,
): Promise<boolean> {
  for (let left = attempts; left > 0 && isAlive(); left--) {
    if (await ask().catch(() => false)) return true;
    if (left > 1) await delay(delayMs);
  }
  return false;
}
