import type * as calls from '@/core/push/calls';

import { collection } from '../engine/collection';
import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { updateUser } from '../engine/users';

/** Filed by token, so that a phone belongs to the account that signed in on it last. */
const pushTokens = collection<{ uid: string; deviceId?: string; platform: string }>('_pushTokens');

const idOf = (token: string) =>
  token ? encodeURIComponent(token) : refuse('invalid-argument', 'Төхөөрөмж танигдсангүй.');

/** How many phones a push to these accounts would reach. */
export const deviceCount = (uids: readonly string[]) =>
  pushTokens.where(({ uid }) => uids.includes(uid)).length;

export const pushFunctions: Handlers<typeof calls> = {
  registerPushToken({ token, deviceId, platform }, caller) {
    pushTokens.set(idOf(token), { uid: caller.require().uid, deviceId, platform });
  },

  // The call usually arrives after the sign-out. Knowing the token is what entitles the caller.
  unregisterPushToken({ token }) {
    pushTokens.delete(idOf(token));
  },

  setPushEnabled({ enabled }, caller) {
    updateUser(caller.require().uid, { pushEnabled: enabled === true });
  },
};
