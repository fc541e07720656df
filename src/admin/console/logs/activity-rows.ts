import { auditActionLabel, type AuditEntry } from '@/admin/shared/audit-entry';
import type { SettlementBatch } from '@/admin/shared/batch-record';
import type { Dispute } from '@/admin/shared/dispute-record';
import { signedTxnAmount } from '@/admin/shared/transaction-labels';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { lookup } from '@/core/lookup';
import type { Transaction } from '@/domain/wallet/records';

import type { LoggedPayout } from './records';

export type ActivitySource = 'audit' | 'txn' | 'settle' | 'payout' | 'dispute';

/** One line of the log, whatever record it came from. */
export interface ActivityRow {
  key: string;
  source: ActivitySource;
  /** Epoch milliseconds; 0 for a record without a time. */
  ms: number;
  /** Translated when shown, unlike `detail`. */
  title: string;
  detail: string;
  amount?: string;
}

export type UntimedRow = Omit<ActivityRow, 'ms'>;

const LOG_TXN_LABEL = {
  order_credit: 'Захиалгын орлого',
  dropoff_credit: 'Ачилтын орлого',
  payout: 'Төлбөр олголт',
  commission: 'Платформ шимтгэл',
  adjustment: 'Гар залруулга',
};

const LOG_BATCH_STATUS_LABEL = {
  completed: 'Дууссан',
  pending: 'Хүлээгдэж буй',
  partial: 'Хэсэгчилсэн',
  failed: 'Амжилтгүй',
};

const LOG_PAYOUT_STATUS_LABEL = { pending: 'Хүлээгдэж буй', paid: 'Төлсөн', failed: 'Амжилтгүй' };

const LOG_DISPUTE_STATUS_LABEL = {
  open: 'Нээлттэй',
  under_review: 'Хянагдаж буй',
  resolved: 'Шийдсэн',
  rejected: 'Татгалзсан',
};

const labelOf = (labels: Record<string, string>, key: string) => lookup(labels, key) ?? key;

const details = (...parts: string[]) => parts.filter(Boolean).join('  ·  ');

export function auditRow(entry: AuditEntry): ActivityRow {
  const adminName = entry.adminName?.trim();
  return {
    key: `audit_${entry.auditId}`,
    source: 'audit',
    ms: entry.createdAt?.getTime() ?? 0,
    title: auditActionLabel(entry),
    detail: details(
      `Гүйцэтгэсэн: ${adminName || 'Систем'}`,
      dotted(entry.targetType, entry.targetId),
    ),
  };
}

export function txnRow(entry: Transaction): UntimedRow {
  const { walletUid } = entry;
  return {
    key: `txn_${walletUid}_${entry.txId}`,
    source: 'txn',
    title: labelOf(LOG_TXN_LABEL, entry.type),
    detail: details(
      dotted(entry.relatedEntity, entry.relatedId),
      walletUid && `Данс: ${walletUid.slice(0, 6)}`,
    ),
    amount: signedTxnAmount(entry),
  };
}

export function batchRow(batch: SettlementBatch): UntimedRow {
  return {
    key: `settle_${batch.batchId}`,
    source: 'settle',
    title: `Тооцооны багц · ${batch.weekOf || '—'}`,
    detail: details(
      labelOf(LOG_BATCH_STATUS_LABEL, batch.status),
      `${batch.centerCount} цэг`,
      `${batch.loadCount} ачаа`,
    ),
    amount: fmtMnt(batch.totalGrossMnt),
  };
}

export function payoutRow(report: LoggedPayout): UntimedRow {
  return {
    key: `payout_${report.reportId}`,
    source: 'payout',
    title: `Төлбөр · ${report.userName || '—'}`,
    detail: details(
      labelOf(LOG_PAYOUT_STATUS_LABEL, report.status),
      report.weekOf && `7 хоног: ${report.weekOf}`,
    ),
    amount: fmtMnt(report.netAmountMnt ?? report.amountMnt),
  };
}

export function disputeRow(dispute: Dispute): UntimedRow {
  return {
    key: `dispute_${dispute.disputeId}`,
    source: 'dispute',
    title: `Маргаан · ${dispute.openerName || '—'}`,
    detail: details(
      labelOf(LOG_DISPUTE_STATUS_LABEL, dispute.status),
      dispute.centerName && `Цэг: ${dispute.centerName}`,
    ),
    amount: dispute.totalMnt === undefined ? undefined : fmtMnt(dispute.totalMnt),
  };
}
