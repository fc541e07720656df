// The identity service keeps an account signed in from the moment its password is accepted, while
// the e-mail code is still to come. A mark on the device lets that gap outlive neither page nor run.
import type { User } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';
import { storage } from '@/core/device/storage';

import { beginAuthHandoff } from './auth-handoff';
import { logOut } from './log-out';

const MARK_KEY = 'velm:session:unfinished';

/** A closed page's sign-in may still be on its way when the next page starts another. */
let underWay = 0;

const removeMark = () => storage.remove(MARK_KEY).catch(() => {});

/** A sign-in that has yet to be let through. Only the first of `admit` and `abandon` counts. */
export interface UnfinishedSignIn {
  user: Promise<User>;
  hasEnded: () => boolean;
  admit: () => Promise<void>;
  /** Signs the account out again, also when the identity service has not answered yet. */
  abandon: () => Promise<void>;
}

/** Marks the device, then runs `signIn`. */
export function startSignIn(signIn: () => Promise<User>): UnfinishedSignIn {
  underWay += 1;
  const user = storage.set(MARK_KEY, '1').then(signIn, signIn);
  let ending: Promise<void> | undefined;

  async function unmark() {
    underWay -= 1;
    if (underWay === 0) await removeMark();
  }

  async function undo() {
    const release = beginAuthHandoff();
    const accepted = await user.catch(() => null);
    if (accepted) await logOut();
    await unmark();
    release();
  }

  return {
    user,
    hasEnded: () => ending !== undefined,
    admit: () => (ending ??= unmark()),
    abandon: () => (ending ??= undo()),
  };
}

/** Signs out an account that an earlier run left halfway through its sign-in. Never rejects. */
export async function dropUnfinishedSignIn(): Promise<void> {
  if (!(await storage.get(MARK_KEY).catch(() => null))) return;
  await auth.authStateReady();
  await logOut();
  if (!auth.currentUser) await removeMark();
}
