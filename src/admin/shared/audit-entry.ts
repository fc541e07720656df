import { field, record, type RecordOf } from '@/core/backend/fields';
import { lookup } from '@/core/lookup';

/** `adminAuditLogs/{auditId}`: one staff operation, as the server recorded it. */
export const auditEntryRecord = record('auditId', {
  auditId: field.text(),
  action: field.text(),
  summary: field.maybeText(),
  /** Blank or absent when the system acted. */
  adminName: field.maybeText(),
  targetType: field.maybeText(),
  targetId: field.maybeText(),
  /** Only a broadcast's details are read. */
  meta: field.map({
    title: field.maybeText(),
    audience: field.maybeText(),
    sent: field.maybeNumber(),
    category: field.maybeText(),
  }),
  createdAt: field.maybeDate(),
});
export type AuditEntry = RecordOf<typeof auditEntryRecord>;

const AUDIT_ACTION_LABEL = {
  'user.update': 'Хэрэглэгч шинэчлэв',
  'user.suspend': 'Хэрэглэгчийг түдгэлзүүлэв',
  'user.restore': 'Хэрэглэгч сэргээв',
  'user.delete': 'Хэрэглэгч устгав',
  'wallet.adjust': 'Хэтэвч тохируулав',
  'dispute.resolve': 'Маргааныг шийдвэрлэв',
  'kyc.approve': 'Бүртгэлийг баталлаа',
  'kyc.reject': 'Бүртгэлийг татгалзлаа',
  'payout.paid': 'Төлбөр шилжүүлэв',
  'payout.failed': 'Төлбөр амжилтгүй болов',
  'settlement.generate': 'Тооцооны багц үүсгэв',
  'settlement.mark': 'Тооцооны төлөв шинэчлэв',
  'material.create': 'Материал нэмэв',
  'material.update': 'Материал шинэчлэв',
  'material.delete': 'Материал устгав',
  'notification.broadcast': 'Мэдэгдэл илгээв',
  'settings.update': 'Тохиргоо шинэчлэв',
  'rate.set': 'Ханш шинэчлэв',
  'video.upsert': 'Видео хадгалав',
  'video.delete': 'Видео устгав',
};
export type AuditAction = keyof typeof AUDIT_ACTION_LABEL;

/** The server's summary, else the action's Mongolian label, else its raw key. */
export function auditActionLabel({ action, summary }: Pick<AuditEntry, 'action' | 'summary'>) {
  return summary?.trim() || (lookup(AUDIT_ACTION_LABEL, action) ?? action);
}
