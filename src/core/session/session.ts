import { onIdTokenChanged, signInWithEmailAndPassword, signOut, type User } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';
import { storage } from '@/core/device/storage';
import { lastKnownClaims, NO_CLAIMS, type AuthClaims } from '@/core/identity/claims';
import { unregisterPushToken } from '@/core/push/push-messages';
import { sharedState } from '@/core/shared-state';

import { clearSessionStart } from './session-clock';

/**
 * Who is using the app. The identity service signs an account in as soon as its password is right,
 * but to the root gate and to every screen it stays a visitor until a sign-in page admits it.
 */
interface Session {
  /** The admitted account; null for a visitor. */
  user: User | null;
  claims: AuthClaims;
  /** True until the identity service has first told who is signed in. */
  loading: boolean;
  /** The identity service has ended the last session, as it does after a new address or password. */
  revoked: boolean;
  /** The page that the root gate opens in place of the sign-in page. */
  landing?: string;
}

const VISITOR: Session = { user: null, claims: NO_CLAIMS, loading: false, revoked: false };

/**
 * Stored from before a password is sent until its account is admitted, so also across a restart.
 * Signed out, it means nothing, and is left for the next sign-in.
 */
const UNFINISHED_KEY = 'velm:session:unfinished';

const session = sharedState<Session>({ ...VISITOR, loading: true });
let latestReport = 0;
let started = false;

/** When the storage fails, whoever was in stays in, also after a restart, and nobody else gets in. */
const isUnfinished = () =>
  storage.get(UNFINISHED_KEY).then(Boolean, () => !session.get().loading && !session.get().user);

/** What the app is to know of an account that the identity service has signed in. */
async function sessionOf(user: User): Promise<Session> {
  if (await isUnfinished()) return VISITOR;
  return { ...VISITOR, user, claims: await lastKnownClaims(user), landing: session.get().landing };
}

async function onReport(user: User | null) {
  const report = ++latestReport;
  const atStart = session.get().loading;
  // A log-out forgets the session's start. One that is still there tells that nobody logged out.
  const revoked = !user && ((await clearSessionStart()) || session.get().revoked);
  const next = user ? await sessionOf(user) : { ...VISITOR, revoked };
  if (report !== latestReport) return;
  session.set(next);
  // The app was closed before the account was admitted.
  if (atStart) void abandonSignIn();
}

/** The session, for `useAuth`. Its first reader starts it, and then it runs for good. */
export const sessionStore = {
  getState: session.get,
  subscribe(notify: () => void) {
    if (!started) onIdTokenChanged(auth, (user) => void onReport(user));
    started = true;
    return session.subscribe(notify);
  },
};

/** Checks a password. Its account is signed in, but not yet admitted. */
export async function signIn(email: string, password: string): Promise<User> {
  await storage.set(UNFINISHED_KEY, '1');
  return (await signInWithEmailAndPassword(auth, email, password)).user;
}

/** Lets a signed-in account into the app, where it begins on `landing` if it may be there. */
export async function admit(user: User, landing: string): Promise<void> {
  // One account's code must not let in another, to which a second browser tab has changed.
  if (user !== auth.currentUser) throw new Error('Another account has signed in.');
  await storage.remove(UNFINISHED_KEY);
  session.set({ ...session.get(), landing });
  await onReport(user);
}

/** Signs out an account that has not been admitted. Never rejects. */
export async function abandonSignIn(): Promise<void> {
  if (auth.currentUser && !session.get().user) await logOut();
}

/**
 * Signs the account out on this device, and the root gate then takes the visitor to the start. Never
 * rejects, and never waits for the network.
 */
export async function logOut(): Promise<void> {
  void unregisterPushToken();
  // Before the sign-out, or `onReport` would take the session for revoked.
  await clearSessionStart();
  await signOut(auth).catch(() => {});
}
