import type { AdjustedItem, DisputeDecision } from '@/admin/operations/disputes/calls';
import { lineTotalMnt, linesTotalMnt } from '@/admin/operations/disputes/weighing';
import type { DisputeReason } from '@/domain/settlement/dispute-reasons';

import { now } from '../../engine/clock';
import { refuse } from '../../engine/refusal';
import { nameOf, updateUser, users } from '../../engine/users';
import { pickupOrders } from '../orders/store';
import { closeOrder, raiseCharge } from './charges';
import { disputes, requireHandover, requireParty, updateHandover, type Handover } from './store';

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

/** Takes only the quantities from staff: the rates stay those of the hand-over. */
function reweigh(handover: Handover, adjusted: AdjustedItem[] = []): Handover {
  const items = handover.items.map((item, index) => {
    const line = adjusted[index];
    if (line?.materialId !== item.materialId || !(line.quantity >= 0)) {
      refuse('invalid-argument', 'Тооцооны мөрүүд буруу байна.');
    }
    const weighed = { ...item, quantity: line.quantity };
    return { ...weighed, lineTotalMnt: lineTotalMnt(weighed) };
  });
  const totalMnt = linesTotalMnt(items);
  if (totalMnt <= 0) refuse('failed-precondition', 'Нийт дүн 0-ээс их байх ёстой.');
  return updateHandover(handover, { items, totalMnt });
}

function invoice(handover: Handover): Handover {
  const order = pickupOrders.get(handover.orderId);
  // Charging for both weighings would pay the producer twice.
  if (order && order.verificationId !== handover.id) {
    refuse('failed-precondition', 'Захиалгыг дахин жинлэсэн тул зөвхөн цуцлах боломжтой.');
  }
  if (order) pickupOrders.update(order.id, { verificationTotalMnt: handover.totalMnt });
  return raiseCharge(handover);
}

function cancel(handover: Handover, strikeUid: string | undefined): Handover {
  if (strikeUid) {
    requireParty(strikeUid, handover.centerId, handover.producerId);
    const { disputeStrikeCount = 0 } = users.require(strikeUid);
    updateUser(strikeUid, { disputeStrikeCount: disputeStrikeCount + 1 });
  }
  closeOrder(handover, 'cancelled_by_dispute');
  return updateHandover(handover, { status: 'cancelled_by_dispute' });
}

/** Records the decision, and returns the settlement as it leaves it: invoiced or cancelled. */
export function resolveDispute(decision: DisputeDecision): Handover {
  const { disputeId, outcome, resolutionNote: resolution } = decision;
  const { scope, relatedId } = disputes.update(disputeId, {
    status: 'resolved',
    outcome,
    resolution,
  });
  const handover = requireHandover({ scope, verifId: relatedId });

  switch (outcome) {
    case 'uphold_center':
      return invoice(handover);
    case 'uphold_producer':
    case 'split':
      return invoice(reweigh(handover, decision.adjustedItems));
    case 'void':
      return cancel(handover, decision.strikeUid);
    default:
      return refuse('invalid-argument', 'Шийдвэр буруу байна.');
  }
}
