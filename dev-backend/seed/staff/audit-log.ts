/*
 * Derives staff decisions from records that already exist and adds them to the audit log. One pass
 * reads the users, the other the payout reports, so both must be seeded before this runs.
 */
import { ago } from '../../engine/clock';
import { users } from '../../engine/users';
import { auditLogs } from '../../functions/staff/staff-function';
import { payoutReports } from '../../functions/wallet';
import { ACCOUNTS } from '../accounts';

/** The staff decisions behind the members' seeded data. */
export function seedAuditLog(): void {
  const adminName = ACCOUNTS.admin.displayName;

  // The checks are independent: an approved user who was later suspended gets two entries, one
  // dated at sign-up and one at the suspension.
  for (const { id, kycStatus, suspendedAt, createdAt } of users.all()) {
    const about = { adminName, targetType: 'user', targetId: id };
    if (kycStatus === 'approved') auditLogs.add({ ...about, action: 'kyc.approve', createdAt });
    if (kycStatus === 'rejected') {
      auditLogs.add({ ...about, action: 'kyc.reject', createdAt: ago({ days: 1 }) });
    }
    if (suspendedAt) auditLogs.add({ ...about, action: 'user.suspend', createdAt: suspendedAt });
  }

  for (const { id, status, paidAt, generatedAt } of payoutReports.all()) {
    // Past this line the action can only be `payout.paid` or `payout.failed`. A report without
    // `paidAt` is dated by `generatedAt`.
    if (status !== 'paid' && status !== 'failed') continue;
    auditLogs.add({
      action: `payout.${status}`,
      adminName,
      targetType: 'payoutReport',
      targetId: id,
      createdAt: paidAt ?? generatedAt,
    });
  }
}
