import type { User } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';

import { logOut } from './log-out';
import { signInMark } from './sign-in-mark';

/** A sign-in that has yet to be let through. Only the first of `admit` and `abandon` counts. */
export interface UnfinishedSignIn {
  user: Promise<User>;
  hasEnded: () => boolean;
  /** Resolves as soon as `admit` or `abandon` is called. */
  ended: Promise<void>;
  /** Rejects if another tab has signed the account out, or another account in, meanwhile. */
  admit: () => Promise<void>;
  /** Signs the account out again, also when the identity service has not responded yet. */
  abandon: () => Promise<void>;
}

let latest: UnfinishedSignIn | undefined;

/** The mark goes only once nobody is signed in: it may also be holding back another tab's account. */
async function signOutAndUnmark() {
  if (auth.currentUser) await logOut();
  if (!auth.currentUser) await signInMark.remove();
}

/** Marks the device, then runs `signIn`. A closed page's sign-in that is still running ends first. */
export function startSignIn(signIn: () => Promise<User>): UnfinishedSignIn {
  const user = Promise.resolve(latest?.abandon())
    .then(signInMark.set)
    .then(signIn)
    // A tab that started meanwhile has taken the mark for a leftover.
    .finally(signInMark.set);
  let ending: Promise<void> | undefined;
  let announceEnd = () => {};

  function end(finish: () => Promise<void>) {
    announceEnd();
    return (ending ??= finish());
  }

  latest = {
    user,
    hasEnded: () => ending !== undefined,
    ended: new Promise((resolve) => (announceEnd = resolve)),
    async admit() {
      const { uid } = await user;
      if (auth.currentUser?.uid !== uid) {
        throw new Error('Нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.');
      }
      await end(signInMark.remove);
    },
    abandon: () => end(() => user.then(signOutAndUnmark, signOutAndUnmark)),
  };
  return latest;
}

/** Signs out an account that an earlier run left halfway through its sign-in. Never rejects. */
export async function dropUnfinishedSignIn(): Promise<void> {
  if (!(await signInMark.isSet())) return;
  await auth.authStateReady();
  await signOutAndUnmark();
}
