import type { User } from 'firebase/auth';
import { doc, serverTimestamp, updateDoc } from 'firebase/firestore';
import { useEffect, useRef } from 'react';

import { db } from '@/core/backend/firebase';

import type { UserProfile } from './account';
import { readClaims, type AuthClaims } from './claims';

/** Refreshes the token once for each profile state that its claims have not caught up with. */
export function useClaimsSync(
  user: Pick<User, 'uid' | 'getIdToken'> | null,
  claims: AuthClaims,
  profile: UserProfile | null,
) {
  const refreshedFor = useRef<string | null>(null);

  useEffect(() => {
    if (!user || !profile) return;
    if (profile.type === claims.type && profile.status === claims.status) {
      refreshedFor.current = null;
      return;
    }
    const key = [user.uid, profile.type, profile.status].join(':');
    if (key === refreshedFor.current) return;
    refreshedFor.current = key;
    user.getIdToken(true).catch(() => {
      refreshedFor.current = null;
    });
  }, [user, profile, claims.type, claims.status]);
}

/** Stamps a fresh sign-in on the profile and returns the account's claims. */
export async function syncAuthCookie(user: User): Promise<AuthClaims> {
  const claims = await readClaims(user);
  // Not awaited: a write stays pending for as long as the database is out of reach.
  updateDoc(doc(db, 'users', user.uid), { lastActiveAt: serverTimestamp() }).catch(() => {});
  return claims;
}
