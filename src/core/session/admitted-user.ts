import { onIdTokenChanged, type User } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';

import { clearSessionStart } from './session-clock';
import { signInMark } from './sign-in-mark';

/**
 * Reports the signed-in user on every token event. An account whose sign-in is unfinished is
 * reported as nobody, so the root gate and every screen treat it as a visitor. `revoked` tells that
 * the identity service has ended the last session, as it does once an address or password changes.
 */
export function onAdmittedUser(report: (user: User | null, revoked: boolean) => void): void {
  let withheld: User | null = null;
  let revoked = false;
  let latestCheck = 0;

  async function check(user: User | null) {
    const thisCheck = ++latestCheck;
    withheld = user;
    // The SDK signs a revoked session out by itself, without `logOut`.
    revoked = user === null && ((await clearSessionStart()) || revoked);
    const unfinished = user !== null && (await signInMark.isSet());
    if (thisCheck !== latestCheck) return;
    if (!unfinished) withheld = null;
    report(unfinished ? null : user, revoked);
  }

  onIdTokenChanged(auth, (user) => void check(user));
  signInMark.onRemoved(() => {
    if (withheld) void check(withheld);
  });
}
