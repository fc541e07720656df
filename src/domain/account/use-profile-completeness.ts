import { useUserProfile } from '@/core/identity/use-auth';
import { useMyVehicles } from '@/domain/fleet/queries';

import { profileComplete } from './completeness';

/** `profileComplete` of the signed-in account, live. The answer counts once `loading` is over. */
export function useProfileCompleteness() {
  const { profile, loading } = useUserProfile();
  const fleet = useMyVehicles();
  return {
    ...profileComplete(profile, { vehicleCount: fleet.vehicles.length }),
    loading: loading || fleet.loading,
  };
}
