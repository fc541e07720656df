import { serverFunction } from '@/core/backend/server-function';
import type { AccountType } from '@/core/identity/account';

interface UserRef {
  uid: string;
}

/** Holds only what changes. */
export interface UserUpdate extends UserRef {
  displayName?: string;
  /** Eight digits, without the country code. */
  phone?: string;
  email?: string;
  type?: AccountType;
}

export const adminUpdateUser = serverFunction<UserUpdate>('adminUpdateUser', 'save');

export const adminSuspendUser = serverFunction<UserRef & { reason?: string }>('adminSuspendUser');

export const adminRestoreUser = serverFunction<UserRef>('adminRestoreUser');

/** Leaves an archive in `deletedUsers`, and frees the account's e-mail and phone. */
export const adminDeleteUser = serverFunction<UserRef>('adminDeleteUser');

/** A negative amount takes money out. */
export const adminAdjustWallet = serverFunction<UserRef & { amountMnt: number; reason: string }>(
  'adminAdjustWallet',
);

export const adminAdjustPoints = serverFunction<{
  userUid: string;
  points: number;
  reason: string;
}>('adminAdjustPoints');
