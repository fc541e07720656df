import type { User } from 'firebase/auth';

import { isSilence } from '@/core/backend/failure';
import { fetchDoc } from '@/core/backend/read-once';
import { userProfileRecord } from '@/core/identity/account';
import { syncAuthCookie } from '@/core/identity/claims-sync';
import { signIn } from '@/core/session/session';
import { resolveLoginEmail } from '@/domain/school/resolve-login-email';

export interface Credentials {
  email: string;
  password: string;
}

/** Signs in, and once more if the server knows the login under another address. */
export async function signInByAnyAddress({ email, password }: Credentials): Promise<User> {
  try {
    return await signIn(email, password);
  } catch (failure) {
    if (isSilence(failure)) throw failure;
    const registered = await resolveLoginEmail(email);
    if (!registered) throw failure;
    return signIn(registered, password);
  }
}

/** What decides where a fresh sign-in leads: the profile first, then the token's claims. */
export async function readSignedInAccount(user: User) {
  const claims = await syncAuthCookie(user);
  const profile = await fetchDoc(userProfileRecord, ['users', user.uid]);
  const type = profile?.type ?? claims.type;

  return {
    user,
    profile,
    type,
    status: profile?.status ?? claims.status,
    staff: claims.admin || claims.type === 'admin' || type === 'admin',
  };
}

export type SignedInAccount = Awaited<ReturnType<typeof readSignedInAccount>>;
