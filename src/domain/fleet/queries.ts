import { useLiveQuery } from '@/core/backend/live';
import { useUid } from '@/core/identity/use-auth';

import { vehicleRecord } from './records';

/** The account's vehicles, oldest first. */
export function useMyVehicles() {
  const { rows: vehicles, ...status } = useLiveQuery(vehicleRecord, {
    from: ['users', useUid(), 'vehicles'],
    orderBy: ['createdAt', 'asc'],
  });
  return { vehicles, ...status };
}
