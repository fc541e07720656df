import type { User } from 'firebase/auth';

/**
 * Fetches the account's new claims. A failure is harmless: the root gate reads the profile first.
 */
export async function refreshToken(user: User | null): Promise<void> {
  await user?.getIdToken(true).catch(() => undefined);
}
