import type { User } from 'firebase/auth';
import * as v from 'valibot';

import { field } from '@/core/backend/fields';
import { readCache, writeCache } from '@/core/offline-cache';

import { ACCOUNT_STATUSES, ACCOUNT_TYPES } from './account';

const claimsSchema = v.object({
  type: field.maybeOneOf(ACCOUNT_TYPES),
  status: field.maybeOneOf(ACCOUNT_STATUSES),
  admin: field.flag(),
});
export type AuthClaims = v.InferOutput<typeof claimsSchema>;

const NO_CLAIMS: AuthClaims = { admin: false };

interface TokenHolder {
  uid: string;
  getIdTokenResult(refresh?: boolean): Promise<{ claims: object }>;
}

interface AuthState<U> {
  user: U | null;
  claims: AuthClaims;
  /** True until the first token event. */
  loading: boolean;
  /** Nobody is signed in because the identity service has ended the last session. */
  revoked: boolean;
}

export async function readClaims(user: TokenHolder, refresh = false): Promise<AuthClaims> {
  return v.parse(claimsSchema, (await user.getIdTokenResult(refresh)).claims);
}

/** An expired token cannot be read offline, so each account's last claims are kept on the device. */
async function lastKnownClaims(user: TokenHolder): Promise<AuthClaims> {
  const cacheName = `claims.${user.uid}`;
  try {
    const claims = await readClaims(user);
    writeCache(cacheName, claims);
    return claims;
  } catch {
    return v.parse(v.fallback(claimsSchema, NO_CLAIMS), await readCache(cacheName));
  }
}

/** Who is signed in, from token events. It starts with its first reader and then runs for good. */
export function createAuthStore<U extends TokenHolder = User>(
  listen: (onToken: (user: U | null, revoked?: boolean) => void) => void,
) {
  const readers = new Set<() => void>();
  let state: AuthState<U> = { user: null, claims: NO_CLAIMS, loading: true, revoked: false };
  let started = false;
  let latestEvent = 0;

  async function onToken(user: U | null, revoked = false) {
    const event = ++latestEvent;
    const claims = user ? await lastKnownClaims(user) : NO_CLAIMS;
    if (event !== latestEvent) return;
    state = { user, claims, loading: false, revoked };
    for (const notify of readers) notify();
  }

  return {
    getState: () => state,
    subscribe: (notify: () => void) => {
      readers.add(notify);
      if (!started) listen((...event) => void onToken(...event));
      started = true;
      return () => void readers.delete(notify);
    },
  };
}
