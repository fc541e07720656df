import { disputeRecord } from '@/admin/shared/dispute-record';
import { useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { useSorted } from '@/core/use-sorted';

import { QUEUE_ORDER, type DisputeTab } from './queue-rules';

/** The disputes of one status, in the order in which staff work through them. */
export function useDisputes(tab: DisputeTab) {
  const { rows, ...read } = useLiveQuery(disputeRecord, {
    from: ['disputes'],
    where: [['status', '==', tab]],
  });
  return { disputes: useSorted(rows, QUEUE_ORDER[tab]), ...read };
}

export function useDispute(disputeId: string | undefined) {
  const { data: dispute, ...read } = useLiveDoc(disputeRecord, ['disputes', disputeId]);
  return { dispute, ...read };
}
