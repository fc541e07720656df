import type * as calls from '@/admin/operations/kyc/calls';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify, updateUser, users } from '../../engine/users';
import { publishCenter } from '../centers';
import { kycDocs } from '../kyc';
import { requireReason, staffFunction, type Staff } from './staff-function';

/** Gives a waiting account, and each of its documents not yet reviewed, the decision of staff. */
function decide(userUid: string, decision: 'approved' | 'rejected', staff: Staff) {
  if (users.require(userUid, 'Бүртгэл олдсонгүй.').kycStatus !== 'submitted') {
    refuse('failed-precondition', 'Энэ бүртгэл баримтаа илгээгээгүй байна.');
  }
  for (const { id } of kycDocs.where({ userUid, status: 'pending' })) {
    kycDocs.update(id, { status: decision });
  }
  staff.describe({ targetType: 'user', targetId: userUid });
  return updateUser(userUid, { kycStatus: decision });
}

/** The staff side of the verification. A rejected account stays pending, so that it can send again. */
export const kycReviewFunctions: Handlers<typeof calls> = {
  adminApproveKyc: staffFunction(({ userUid }, staff) => {
    const { suspendedAt } = decide(userUid, 'approved', staff);
    if (!suspendedAt) updateUser(userUid, { status: 'active' });
    publishCenter(userUid);
    notify(userUid, 'kyc_approved');
  }, 'kyc.approve'),

  adminRejectKyc: staffFunction(({ userUid, reason }, staff) => {
    requireReason(reason);
    const { kycRejectionCount = 0 } = decide(userUid, 'rejected', staff);
    updateUser(userUid, { kycRejectionReason: reason, kycRejectionCount: kycRejectionCount + 1 });
    notify(userUid, 'kyc_rejected', { reason });
  }, 'kyc.reject'),
};
