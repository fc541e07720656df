import { auth } from '@/core/backend/firebase';
import { useLiveQuery } from '@/core/backend/live';
import { fetchRecord } from '@/core/backend/read-once';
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

/** One of the account's vehicles as the server has it. */
export const fetchVehicle = (vehicleId: string) =>
  fetchRecord(vehicleRecord, ['users', auth.currentUser?.uid, 'vehicles', vehicleId]);
