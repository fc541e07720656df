import { useAuth, useUserProfile } from '@/core/identity/use-auth';

/** The signed-in account's standing: suspended by staff, lapsed with its plan, or neither. */
export function useAccountStatus() {
  const identity = useAuth();
  const { profile, loading, error } = useUserProfile();
  const suspended = profile?.status === 'suspended';

  return {
    status: profile?.status ?? null,
    suspended,
    adminSuspended: suspended && profile.suspendedAt !== undefined,
    lapsed: suspended && profile.suspendedAt === undefined,
    suspendReason: profile?.suspendReason ?? null,
    /** A failed read stays unanswered, so that no gate blocks on it. */
    loading: identity.loading || loading || error !== null,
  };
}
