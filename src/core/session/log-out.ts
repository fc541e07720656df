import { signOut } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';
import { unregisterPushToken } from '@/core/push/push-messages';

import { clearSessionStart } from './session-clock';

/** Signs the account out on this device. Never rejects, and never waits for the network. */
export async function logOut(): Promise<void> {
  void unregisterPushToken();
  // A start that outlives its session tells that the session was revoked.
  await clearSessionStart();
  await signOut(auth).catch(() => {});
}
