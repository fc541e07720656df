/*
 * Lets staff settle an open dispute once. The decision is checked, carried out by
 * `resolveDispute`, and then told to both sides from the record that call returns.
 */
import type * as calls from '@/admin/operations/disputes/calls';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify } from '../../engine/users';
import { requireStatus } from '../orders/store';
import { resolveDispute } from '../settlement/disputes';
import { disputes } from '../settlement/store';
import { staffFunction } from './staff-function';

export const disputeFunctions: Handlers<typeof calls> = {
  adminResolveDispute: staffFunction((decision, staff) => {
    const { disputeId, outcome } = decision;
    const dispute = disputes.require(disputeId, 'Маргаан олдсонгүй.');
    // Must come before `resolveDispute`, or a dispute already settled could be decided a second
    // time.
    requireStatus(dispute, ['open'], 'Энэ маргаан шийдвэрлэгдсэн байна.');
    // A note of nothing but spaces is refused like a missing one.
    if (!decision.resolutionNote?.trim()) {
      refuse('invalid-argument', 'Шийдвэрийн тэмдэглэл бичнэ үү.');
    }

    const {
      id: verifId,
      scope,
      orderId,
      producerId,
      centerId,
      totalMnt,
    } = resolveDispute(decision);
    for (const uid of [producerId, centerId])
      notify(uid, 'dispute_resolved', { disputeId, outcome });
    // A voided dispute leaves nothing to pay, so the buying point is asked for payment only after
    // the other outcomes.
    if (outcome !== 'void') {
      notify(centerId, 'verification_payment_due', {
        verifId,
        scope,
        orderId,
        amountMnt: totalMnt,
      });
    }
    staff.describe({ targetType: 'dispute', targetId: disputeId, meta: { outcome } });
  }, 'dispute.resolve'),
};
