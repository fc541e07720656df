import { useLiveQuery } from '@/core/backend/live';
import { useUid } from '@/core/identity/use-auth';

import { feedbackRecord } from './records';

/** The signed-in account's newest reports. */
export function useMyFeedback() {
  const { rows, ...status } = useLiveQuery(feedbackRecord, {
    from: ['feedback'],
    where: [['uid', '==', useUid()]],
    orderBy: ['createdAt', 'desc'],
    limit: 20,
  });
  return { items: rows, ...status };
}
