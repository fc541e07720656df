import { useLiveQuery } from '@/core/backend/live';
import { userProfileRecord } from '@/core/identity/account';

export function useCollectors() {
  return useLiveQuery(
    userProfileRecord,
    { from: ['users'], where: [['type', '==', 'collector']], limit: 200 },
    { keepOnError: true },
  );
}
