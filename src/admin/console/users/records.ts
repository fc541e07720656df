import { accountFields, type Account } from '@/admin/shared/account-record';
import { field, record, type RecordOf } from '@/core/backend/fields';

/** `deletedUsers/{archiveId}`: what the server kept of an account that staff deleted. */
export const archiveRecord = record('archiveId', {
  archiveId: field.text(),
  uid: field.maybeText(),
  user: field.map(accountFields),
  deletedAt: field.maybeDate(),
  counts: field.map({ transactions: field.number(), auditLogs: field.number() }),
  transactions: field.list(field.map({ type: field.text(), amountMnt: field.number() })),
  auditLogs: field.list(field.map({ summary: field.text(), action: field.text() })),
});
export type Archive = RecordOf<typeof archiveRecord>;

/** A live account, or a deleted one together with its archive. */
export type AdminUserRow = Account & { archive?: Archive };

export function archivedRow(archive: Archive): AdminUserRow {
  return { ...archive.user, uid: archive.uid || archive.archiveId, status: 'deleted', archive };
}
