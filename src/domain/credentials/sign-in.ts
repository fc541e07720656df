import { signInWithEmailAndPassword, type User } from 'firebase/auth';

import { isSilence } from '@/core/backend/failure';
import { auth } from '@/core/backend/firebase';
import { fetchDoc } from '@/core/backend/read-once';
import { userProfileRecord } from '@/core/identity/account';
import { syncAuthCookie } from '@/core/identity/claims-sync';
import { signInMark } from '@/core/session/sign-in-mark';
import { resolveLoginEmail } from '@/domain/school/resolve-login-email';

export interface Credentials {
  email: string;
  password: string;
}

/** Signs in. The account stays a visitor to the app until the sign-in page lets it enter. */
export async function signIn({ email, password }: Credentials): Promise<User> {
  await signInMark.set();
  return (await signInWithEmailAndPassword(auth, email, password)).user;
}

/** Signs in, and once more if the server knows the login under another address. */
export async function signInByAnyAddress({ email, password }: Credentials): Promise<User> {
  try {
    return await signIn({ email, password });
  } catch (failure) {
    if (isSilence(failure)) throw failure;
    const registered = await resolveLoginEmail(email);
    if (!registered) throw failure;
    return signIn({ email: registered, password });
  }
}

/** What decides where a fresh sign-in leads: the profile first, then the token's claims. */
export async function readSignedInAccount(user: User) {
  const claims = await syncAuthCookie(user);
  const profile = await fetchDoc(userProfileRecord, ['users', user.uid]);
  const type = profile?.type ?? claims.type;

  return {
    profile,
    type,
    status: profile?.status ?? claims.status,
    staff: claims.admin || claims.type === 'admin' || type === 'admin',
  };
}

export type SignedInAccount = Awaited<ReturnType<typeof readSignedInAccount>>;
