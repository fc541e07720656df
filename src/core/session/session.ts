import { onIdTokenChanged, signInWithEmailAndPassword, signOut, type User } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';
import { lastKnownClaims, NO_CLAIMS, type AuthClaims } from '@/core/identity/claims';
import { unregisterPushToken } from '@/core/push/push-messages';

import { clearSessionStart, hasSessionStart, startSession } from './session-clock';

/**
 * Who is using the app. The identity service signs an account in as soon as its password is right,
 * but to the root gate and to every screen it stays a visitor until the sign-in page admits it.
 */
export type Session =
  | { stage: 'starting' }
  /** `revoked`: the identity service ended the last session, as after a new address or password. */
  | { stage: 'visitor'; revoked: boolean }
  | { stage: 'awaiting-code' }
  /** `landing` is the page that the root gate opens in place of the sign-in page. */
  | { stage: 'admitted'; uid: string; landing?: string };

/**
 * The session once the identity service has told who is signed in. `remembered` tells that this
 * device has admitted the account or, if nobody is signed in, one that has not logged out since.
 */
export function afterReport(now: Session, uid: string | undefined, remembered: boolean): Session {
  if (!uid) return now.stage === 'visitor' ? now : { stage: 'visitor', revoked: remembered };
  if (now.stage === 'admitted' && now.uid === uid) return now;
  return remembered ? { stage: 'admitted', uid } : { stage: 'awaiting-code' };
}

interface Account {
  user: User | null;
  claims: AuthClaims;
}
const NOBODY: Account = { user: null, claims: NO_CLAIMS };

/** Whom the identity service has signed in, admitted or not. */
let signedIn = NOBODY;
let state: Account & { session: Session } = { ...NOBODY, session: { stage: 'starting' } };
let latestReport = 0;
let started = false;
const readers = new Set<() => void>();

function enter(session: Session) {
  const admitted = session.stage === 'admitted' && session.uid === signedIn.user?.uid;
  state = { ...(admitted ? signedIn : NOBODY), session };
  for (const notify of readers) notify();
}

async function onReport(user: User | null) {
  const report = ++latestReport;
  const atStart = state.session.stage === 'starting';
  const [claims, remembered] = await Promise.all([
    user ? lastKnownClaims(user) : NO_CLAIMS,
    // A storage that fails neither ends a sign-in nor completes one.
    user ? hasSessionStart(user.uid).catch(() => atStart) : clearSessionStart(),
  ]);
  if (report !== latestReport) return;

  signedIn = { user, claims };
  enter(afterReport(state.session, user?.uid, remembered));
  // An earlier run was closed before the account was admitted.
  if (atStart) void abandonSignIn();
}

/** The session, and the admitted account. Its first reader starts it, and then it runs for good. */
export const sessionStore = {
  getState: () => state,
  subscribe(notify: () => void) {
    readers.add(notify);
    if (!started) onIdTokenChanged(auth, (user) => void onReport(user));
    started = true;
    return () => void readers.delete(notify);
  },
};

/** Admits nobody any more, also after a restart. Never rejects. */
async function dismiss() {
  if (state.session.stage !== 'visitor') enter({ stage: 'visitor', revoked: false });
  await clearSessionStart();
}

/** Checks a password. Its account is signed in, but not yet admitted. */
export async function signIn(email: string, password: string): Promise<User> {
  await dismiss();
  return (await signInWithEmailAndPassword(auth, email, password)).user;
}

/** Lets a signed-in account into the app, where it begins on `landing` if it may be there. */
export function admit(user: User, landing: string): void {
  // Each sign-in has its own user object, so no late answer admits the next account.
  if (user !== auth.currentUser) return;
  startSession(user.uid).catch(() => {});
  enter({ stage: 'admitted', uid: user.uid, landing });
}

/** Signs the account out on this device. Never rejects, and never waits for the network. */
export async function logOut(): Promise<void> {
  void unregisterPushToken();
  await dismiss();
  await signOut(auth).catch(() => {});
}

/** Signs out an account that has not been admitted. */
export async function abandonSignIn(): Promise<void> {
  if (auth.currentUser && state.session.stage !== 'admitted') await logOut();
}
