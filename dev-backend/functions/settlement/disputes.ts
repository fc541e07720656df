import type { AdjustedItem, DisputeDecision } from '@/admin/operations/disputes/calls';
import { lineTotalMnt, linesTotalMnt } from '@/admin/operations/disputes/weighing';
import type { DisputeReason } from '@/domain/settlement/dispute-reasons';

import { now } from '../../engine/clock';
import { refuse } from '../../engine/refusal';
import { nameOf, updateUser, users } from '../../engine/users';
import { pickupOrders } from '../orders/store';
import { closeOrder, raiseCharge } from './charges';
import {
  disputes,
  requireSettlement,
  requireParty,
  updateSettlement,
  type ScopedSettlement,
} from './store';

/** Halts a settlement and puts the producer's complaint before staff. */
export function openDispute(settlement: ScopedSettlement, reason: DisputeReason, comment?: string) {
  const { id, scope, centerId, totalMnt } = updateSettlement(settlement, { status: 'disputed' });
  return disputes.add({
    status: 'open',
    scope,
    relatedId: id,
    reason,
    comment,
    openerId: settlement.producerId,
    openerName: settlement.producerName,
    centerId,
    centerName: nameOf(users.require(centerId)),
    totalMnt,
    createdAt: now(),
  });
}

/** Takes only the quantities from staff: the rates stay those of the original weighing. */
function reweigh(settlement: ScopedSettlement, adjusted: AdjustedItem[] = []): ScopedSettlement {
  const items = settlement.items.map((item, index) => {
    const line = adjusted[index];
    if (line?.materialId !== item.materialId || !(line.quantity >= 0)) {
      refuse('invalid-argument', 'Тооцооны мөрүүд буруу байна.');
    }
    const weighed = { ...item, quantity: line.quantity };
    return { ...weighed, lineTotalMnt: lineTotalMnt(weighed) };
  });
  const totalMnt = linesTotalMnt(items);
  if (totalMnt <= 0) refuse('failed-precondition', 'Нийт дүн 0-ээс их байх ёстой.');
  return updateSettlement(settlement, { items, totalMnt });
}

function invoice(settlement: ScopedSettlement): ScopedSettlement {
  const order = pickupOrders.get(settlement.orderId);
  // Charging for both weighings would pay the producer twice.
  if (order && order.verificationId !== settlement.id) {
    refuse('failed-precondition', 'Захиалгыг дахин жинлэсэн тул зөвхөн цуцлах боломжтой.');
  }
  if (order) pickupOrders.update(order.id, { verificationTotalMnt: settlement.totalMnt });
  return raiseCharge(settlement);
}

function cancel(settlement: ScopedSettlement, strikeUid: string | undefined): ScopedSettlement {
  if (strikeUid) {
    requireParty(strikeUid, settlement.centerId, settlement.producerId);
    const { disputeStrikeCount = 0 } = users.require(strikeUid);
    updateUser(strikeUid, { disputeStrikeCount: disputeStrikeCount + 1 });
  }
  closeOrder(settlement, 'cancelled_by_dispute');
  return updateSettlement(settlement, { status: 'cancelled_by_dispute' });
}

/** Records the decision, and returns the settlement as it leaves it: invoiced or cancelled. */
export function resolveDispute(decision: DisputeDecision): ScopedSettlement {
  const { disputeId, outcome, resolutionNote: resolution } = decision;
  const { scope, relatedId } = disputes.update(disputeId, {
    status: 'resolved',
    outcome,
    resolution,
  });
  const settlement = requireSettlement({ scope, verifId: relatedId });

  switch (outcome) {
    case 'uphold_center':
      return invoice(settlement);
    case 'uphold_producer':
    case 'split':
      return invoice(reweigh(settlement, decision.adjustedItems));
    case 'void':
      return cancel(settlement, decision.strikeUid);
    default:
      return refuse('invalid-argument', 'Шийдвэр буруу байна.');
  }
}
