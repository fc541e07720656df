import type { DisputeReason } from '@/domain/settlement/dispute-reasons';

import { now } from '../../engine/clock';
import { nameOf, users } from '../../engine/users';
import { disputes, updateHandover, type Handover } from './store';

/** Halts a settlement and puts the producer's complaint before staff. */
export function openDispute(handover: Handover, reason: DisputeReason, comment?: string) {
  const { id, scope, centerId, totalMnt } = updateHandover(handover, { status: 'disputed' });
  return disputes.add({
    status: 'open',
    scope,
    relatedId: id,
    reason,
    comment,
    openerId: handover.producerId,
    openerName: handover.producerName,
    centerId,
    centerName: nameOf(users.require(centerId)),
    totalMnt,
    createdAt: now(),
  });
}
