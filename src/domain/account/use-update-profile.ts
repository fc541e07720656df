import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';

import { updateUserProfile, type ProfileUpdates } from './profile-calls';

/** Saves changes of the account's own profile. `updateProfile` resolves to whether it did. */
export function useUpdateProfile() {
  const t = useT();
  const { run, busy, error } = useAction(async (updates: ProfileUpdates) => {
    // Without a message of its own, the failure is put into the words below.
    if (!(await updateUserProfile({ updates }))) throw new Error();
  }, t('Хадгалахад алдаа гарлаа.'));

  return { updateProfile: run, updating: busy, error };
}

export type ProfileUpdater = ReturnType<typeof useUpdateProfile>;
