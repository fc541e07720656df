import { serverFunction } from '@/core/backend/server-function';
import type { WeekHours } from '@/core/identity/account';
import type { AppLanguage } from '@/core/language/translate';

/** Only what changed. It never holds both `email` and `phone`. */
export interface ProfileUpdates {
  displayName?: string;
  /** Needs the code that was sent to this new address. */
  email?: string;
  /** Eight digits. Needs the code sent to the account's address, where it has a real one. */
  phone?: string;
  /** Applied key by key. */
  profile?: {
    orgName?: string;
    centerName?: string;
    acceptsWalkIns?: boolean;
    weekHours?: WeekHours;
    hoursNote?: string;
    acceptedMaterials?: string[];
    language?: AppLanguage;
  };
  otpId?: string;
  code?: string;
}

export const updateUserProfile = serverFunction<{ updates: ProfileUpdates }>('updateUserProfile');

/** Also stamps `avatarUpdatedAt`, which starts the wait for the next change. */
export const updateAvatar = serverFunction<{ photoURL: string }>('updateAvatar');

export const selfDeleteAccount = serverFunction<{ uid: string }>('selfDeleteAccount');
