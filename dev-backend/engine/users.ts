import type { UserProfile } from '@/core/identity/account';

import { now } from './clock';
import { collection, type Stored } from './collection';
import type { Fields } from './values';

export type User = Stored<UserProfile, 'uid'> & {
  disputeStrikeCount?: number;
  kycRejectionCount?: number;
};

export const users = collection<User>('users');

/** Changes top-level fields of an account and stamps `updatedAt`. */
export function updateUser(uid: string, patch: Partial<User>) {
  return users.update(uid, { ...patch, updatedAt: now() });
}

/** Changes entries of an account's `profile` map, keeping the others. */
export function updateProfile(uid: string, patch: Partial<User['profile']>) {
  return updateUser(uid, { profile: { ...users.require(uid).profile, ...patch } });
}

/** The name by which other accounts know this one. */
export function nameOf({ profile, displayName }: User): string {
  return profile.orgName || profile.centerName || displayName || '';
}

type FeedEntry = { type: string; payload: Fields; createdAt: Date; readAt?: Date };

/** Puts a notification into an account's feed. The seed passes `times` to backdate it. */
export function notify(
  uid: string,
  type: string,
  payload: Fields = {},
  times?: Pick<FeedEntry, 'createdAt' | 'readAt'>,
): void {
  collection<FeedEntry>(`users/${uid}/notifications`).add({
    type,
    payload,
    createdAt: now(),
    ...times,
  });
}
