import {
  EmailAuthProvider,
  reauthenticateWithCredential,
  updatePassword,
  type User,
} from 'firebase/auth';

import { errorCode } from '@/core/backend/error-message';

import type { Credentials } from './sign-in';

/** Whether a password is among the user's ways of signing in. */
export function hasPassword(user: User | null): boolean {
  return user?.providerData.some(({ providerId }) => providerId === 'password') ?? false;
}

/** Whether the identity service refused the password, as opposed to not answering. */
export function isWrongPassword(failure: unknown): boolean {
  return ['auth/wrong-password', 'auth/invalid-credential'].includes(errorCode(failure));
}

/** Proves the current password, then replaces it. */
export async function changePassword(user: User, current: Credentials, newPassword: string) {
  const credential = EmailAuthProvider.credential(current.email, current.password);
  await reauthenticateWithCredential(user, credential);
  await updatePassword(user, newPassword);
}
