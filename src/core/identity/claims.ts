import type { User } from 'firebase/auth';
import * as v from 'valibot';

import { field } from '@/core/backend/fields';
import { readCache, writeCache } from '@/core/offline-cache';
import { withinLimit } from '@/core/time-limit';

import { ACCOUNT_STATUSES, ACCOUNT_TYPES } from './account';

const claimsSchema = v.object({
  type: field.maybeOneOf(ACCOUNT_TYPES),
  status: field.maybeOneOf(ACCOUNT_STATUSES),
  admin: field.flag(),
});
export type AuthClaims = v.InferOutput<typeof claimsSchema>;

export const NO_CLAIMS: AuthClaims = { admin: false };

export async function readClaims(user: User): Promise<AuthClaims> {
  return v.parse(claimsSchema, (await user.getIdTokenResult()).claims);
}

/** A valid token is read at once. An expired one needs the network, which may stay silent. */
const TOKEN_WAIT_MS = 500;

/** An expired token cannot be read offline, so each account's last claims are kept on the device. */
export async function lastKnownClaims(user: User): Promise<AuthClaims> {
  const cacheName = `claims.${user.uid}`;
  try {
    const claims = await withinLimit(TOKEN_WAIT_MS, () => readClaims(user));
    writeCache(cacheName, claims);
    return claims;
  } catch {
    return v.parse(v.fallback(claimsSchema, NO_CLAIMS), await readCache(cacheName));
  }
}
