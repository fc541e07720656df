import { collection } from './collection';
import { newId } from './ids';
import { refuse } from './refusal';
import { sign } from './signing';
import type { Fields } from './values';

interface Identity {
  email: string;
  passwordDigest: string;
  /** Tokens carry this number, so raising it revokes them. */
  sessionVersion?: number;
  /** Overrides the claims, which otherwise follow the account's `users` document. */
  claims?: Fields;
}

/** Who can sign in, by uid. */
export const identities = collection<Identity>('_identities');

const normalize = (email: string) => email.trim().toLowerCase();

export const findIdentity = (email: string) => identities.find({ email: normalize(email) });

/** Registers a sign-in and returns its uid; refuses an address that is taken. */
export function createIdentity(login: { email: string; password: string; uid?: string }): string {
  const { email, password, uid = newId(28) } = login;
  requireFreeEmail(email, uid);
  return identities.set(uid, { email: normalize(email), passwordDigest: sign(uid, password) }).id;
}

export function changeEmail(uid: string, email: string): void {
  requireFreeEmail(email, uid);
  changeLogin(uid, { email: normalize(email) });
}

export function changePassword(uid: string, password: string): void {
  changeLogin(uid, { passwordDigest: sign(uid, password) });
}

/** Also revokes every session of the account, as the hosted service does. */
function changeLogin(uid: string, change: Partial<Identity>) {
  identities.update(uid, ({ sessionVersion = 0 }) => ({
    ...change,
    sessionVersion: sessionVersion + 1,
  }));
}

export function passwordMatches(uid: string, password: string): boolean {
  return identities.get(uid)?.passwordDigest === sign(uid, password);
}

function requireFreeEmail(email: string, uid: string) {
  const owner = findIdentity(email);
  if (owner && owner.id !== uid) refuse('already-exists', 'Энэ и-мэйл хаяг бүртгэлтэй байна.');
}
