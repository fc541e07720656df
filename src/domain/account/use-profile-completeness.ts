import { combineReads, isAnswered } from '@/core/backend/live';
import { useUserProfile } from '@/core/identity/use-auth';
import { useMyVehicles } from '@/domain/fleet/queries';

import { profileComplete } from './completeness';

/** `profileComplete` of the signed-in account, live. What is not known yet is not `missing`. */
export function useProfileCompleteness() {
  const { profile, ...account } = useUserProfile();
  const { vehicles, ...fleet } = useMyVehicles();
  const { complete, missing } = profileComplete(profile, { vehicleCount: vehicles.length });
  return {
    complete,
    missing: missing.filter(({ key }) => key !== 'vehicle' || isAnswered(fleet)),
    ...combineReads(account, fleet),
  };
}
