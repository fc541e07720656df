/*
 * Closes a requested payout as paid or failed. The wallet module settles the report first, and
 * what it returns tells whom to notify; the audit entry then names the report.
 */
import type * as calls from '@/admin/operations/payouts/calls';

import type { Handlers } from '../../engine/handlers';
import { notify } from '../../engine/users';
import { completePayout, failPayout } from '../wallet';
import { requireReason, staffFunction } from './staff-function';

export const payoutFunctions: Handlers<typeof calls> = {
  adminMarkPayoutComplete: staffFunction(({ reportId, bankTransactionRef, note }, staff) => {
    // Throws for a report that is already settled, so its owner gets no second notice.
    const { userUid, amountMnt, netAmountMnt } = completePayout(reportId, bankTransactionRef);
    notify(userUid, 'payout_paid', { reportId, amountMnt, netAmountMnt });
    staff.describe({ targetType: 'payoutReport', targetId: reportId, meta: { note } });
  }, 'payout.paid'),

  adminMarkPayoutFailed: staffFunction(({ reportId, reason }, staff) => {
    // A blank reason is refused before the wallet changes.
    requireReason(reason);
    notify(failPayout(reportId, reason).userUid, 'payout_failed', { reportId, reason });
    staff.describe({ targetType: 'payoutReport', targetId: reportId, meta: { reason } });
  }, 'payout.failed'),
};
