import { auth } from '@/core/backend/firebase';
import { holdScreen } from '@/core/screen-hold';

import { logOut } from './log-out';
import { signInMark } from './sign-in-mark';

/** Signs out an account whose sign-in has been left halfway, in this run or an earlier one. */
export async function dropUnfinishedSignIn(): Promise<void> {
  if (!(await signInMark.isSet())) return;
  await holdScreen(async () => {
    await auth.authStateReady();
    if (auth.currentUser) await logOut();
    // The mark holds back an account that could not be signed out.
    if (!auth.currentUser) await signInMark.remove();
  });
}
