import {
  EmailAuthProvider,
  reauthenticateWithCredential,
  reload,
  updatePassword,
  verifyBeforeUpdateEmail,
  type User,
} from 'firebase/auth';

import { errorCode } from '@/core/backend/error-message';
import { isSilence, NoAnswer } from '@/core/backend/failure';
import { auth } from '@/core/backend/firebase';

/** Whether a password is among the user's ways of signing in. */
export function hasPassword(user: User | null): boolean {
  return user?.providerData.some(({ providerId }) => providerId === 'password') ?? false;
}

/** Whether the identity service refused the password, as opposed to not responding. */
export function isWrongPassword(failure: unknown): boolean {
  return ['auth/wrong-password', 'auth/invalid-credential'].includes(errorCode(failure));
}

/**
 * Proves the password against the address that the identity has now. A verification link changes
 * that address behind the back of both the profile and this device.
 */
export async function provePassword(user: User, password: string) {
  await reload(user);
  await reauthenticateWithCredential(
    user,
    EmailAuthProvider.credential(user.email ?? '', password),
  );
}

/** Waits for a change, which may have been made though no answer came. */
async function settle(change: Promise<void>) {
  await change.catch((failure: unknown) => {
    throw isSilence(failure) ? new NoAnswer() : failure;
  });
}

/** Proves the current password, then replaces it. */
export async function changePassword(user: User, password: string, newPassword: string) {
  await provePassword(user, password);
  await settle(updatePassword(user, newPassword));
}

/** Lets the SDK find out whether the session was revoked, and sign it out if so. Never rejects. */
export async function checkSession(): Promise<void> {
  await auth.currentUser?.reload().catch(() => {});
}

/** Proves the password, then sends the link that makes `newEmail` the sign-in address. */
export async function requestEmailChange(user: User, password: string, newEmail: string) {
  await provePassword(user, password);
  await settle(verifyBeforeUpdateEmail(user, newEmail));
}
