import { useAction } from '@/core/use-action';

import { updateUserProfile, type ProfileUpdates } from './profile-calls';

const SAVE_FAILED = 'Хадгалахад алдаа гарлаа.';

async function save(updates: ProfileUpdates) {
  if (!(await updateUserProfile({ updates }))) throw new Error(SAVE_FAILED);
}

/** Saves changes of the account's own profile. `updateProfile` resolves to whether it did. */
export function useUpdateProfile() {
  const { run, busy, error } = useAction(save, SAVE_FAILED, { hold: true });
  return { updateProfile: run, updating: busy, error };
}

export type ProfileUpdater = ReturnType<typeof useUpdateProfile>;
