import { serverFunction } from '@/core/backend/server-function';

type ChildLogin =
  | { loginKind: 'username'; username: string }
  | { loginKind: 'email'; email: string; otpId: string; code: string };

export type ChildSignup = ChildLogin & {
  password: string;
  displayName: string;
  age: number;
  school?: string;
  className?: string;
};

/**
 * Makes the account under the e-mail address, or under `usernameToEmail` of the login name. One that
 * is taken fails with "functions/already-exists".
 */
export const signupAsChild = serverFunction<ChildSignup>('signupAsChild');

/** Returns the address that an account signs in with, when it differs from the one asked about. */
export const resolveLoginEmail = serverFunction<{ email: string }, { email?: string | null }>(
  'resolveLoginEmail',
  'ask',
);
