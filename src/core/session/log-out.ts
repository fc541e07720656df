import { signOut } from 'firebase/auth';

import { auth } from '@/core/backend/firebase';
import { unregisterPushToken } from '@/core/push/push-messages';

import { clearSessionStart } from './session-clock';

/** Signs the account out on this device. Never rejects, and never waits for the network. */
export async function logOut(): Promise<void> {
  const uid = auth.currentUser?.uid;
  void unregisterPushToken();
  await signOut(auth).catch(() => {});
  // A sign-out that failed must not earn the sign-in another seven days.
  if (!auth.currentUser) await clearSessionStart(uid);
}
