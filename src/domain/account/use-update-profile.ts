import { useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';

import { updateUserProfile, type ProfileUpdates } from './profile-calls';

/**
 * Saves changes of the account's own profile. `updateProfile` resolves to whether it did. Calls
 * may overlap, so that a language picked while another is being stored is not lost.
 */
export function useUpdateProfile() {
  const t = useT();
  const [running, setRunning] = useState(0);
  const [error, setError] = useState<string | null>(null);

  async function updateProfile(updates: ProfileUpdates): Promise<boolean> {
    const fallback = 'Хадгалахад алдаа гарлаа.';
    setRunning((count) => count + 1);
    setError(null);
    try {
      if (await updateUserProfile({ updates })) return true;
      setError(fallback);
    } catch (failure) {
      setError(failureMessage(failure, fallback));
    } finally {
      setRunning((count) => count - 1);
    }
    return false;
  }

  return { updateProfile, updating: running > 0, error: error && t(error) };
}

export type ProfileUpdater = ReturnType<typeof useUpdateProfile>;
