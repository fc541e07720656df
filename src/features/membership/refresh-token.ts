import type { User } from 'firebase/auth';

/** Fetches the account's new claims. The old token still serves: the root gate reads the profile first. */
export async function refreshToken(user: User | null): Promise<void> {
  await user?.getIdToken(true).catch(() => undefined);
}
