import { onIdTokenChanged, type User } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';

import { clearSessionStart } from './session-clock';
import { signInMark } from './sign-in-mark';

/**
 * Reports the signed-in user on every token event. An account whose sign-in is unfinished is
 * reported as nobody, so the root gate and every screen treat it as a visitor.
 */
export function onAdmittedUser(report: (user: User | null) => void): void {
  let withheld: User | null = null;
  let latestCheck = 0;

  async function check(user: User | null) {
    const thisCheck = ++latestCheck;
    withheld = user;
    const unfinished = user !== null && (await signInMark.isSet());
    if (thisCheck !== latestCheck) return;
    if (!unfinished) withheld = null;
    report(unfinished ? null : user);
  }

  onIdTokenChanged(auth, (user) => {
    // The SDK signs a revoked session out by itself, without `logOut`.
    if (!user) void clearSessionStart();
    void check(user);
  });
  signInMark.onRemoved(() => {
    if (withheld) void check(withheld);
  });
}
