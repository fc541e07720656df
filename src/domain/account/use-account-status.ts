import { useUserProfile } from '@/core/identity/use-auth';

/** Whether the signed-in account has let its plan lapse: suspended, but not by staff. */
export function useAccountStatus() {
  const { profile, loading, error } = useUserProfile();

  return {
    lapsed: profile?.status === 'suspended' && profile.suspendedAt === undefined,
    /** A failed read counts as still loading, so that no gate blocks on it. */
    loading: loading || error !== null,
  };
}
