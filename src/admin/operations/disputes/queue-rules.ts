import type { Dispute } from '@/admin/shared/dispute-record';
import { HOUR_MS, lastCreatedFirst } from '@/core/format/calendar';
import { fmtMnt } from '@/core/format/numbers';

import { reasonLabel, SCOPE_LABEL } from './labels';

export type DisputeTab = 'open' | 'resolved';

export const DISPUTE_TABS: readonly { value: DisputeTab; label: string }[] = [
  { value: 'open', label: 'Нээлттэй' },
  { value: 'resolved', label: 'Шийдсэн' },
];

/** Fixed: it does not follow the platform's `disputeSlaHours`. */
const OVERDUE_HOURS = 48;

export const disputeSearchTexts = (dispute: Dispute) => [
  dispute.disputeId,
  dispute.openerName,
  dispute.openerId,
  dispute.centerName,
  dispute.reason,
  reasonLabel(dispute.reason),
  SCOPE_LABEL[dispute.scope],
  DISPUTE_TABS.find(({ value }) => value === dispute.status)?.label,
  dispute.totalMnt,
  fmtMnt(dispute.totalMnt ?? 0),
];

/** Open disputes oldest first, resolved ones newest first. */
export const QUEUE_ORDER: Record<DisputeTab, (a: Dispute, b: Dispute) => number> = {
  open: (a, b) => lastCreatedFirst(b, a),
  resolved: lastCreatedFirst,
};

export interface AgedDispute {
  dispute: Dispute;
  /** Whole hours; 0 without a creation time. */
  ageHours: number;
}

export const withAges = (disputes: readonly Dispute[], now = Date.now()): AgedDispute[] =>
  disputes.map((dispute) => ({
    dispute,
    ageHours: Math.max(0, Math.floor((now - Number(dispute.createdAt ?? now)) / HOUR_MS)),
  }));

export const countOverdue = (queue: readonly AgedDispute[]) =>
  queue.filter(({ ageHours }) => ageHours >= OVERDUE_HOURS).length;

export function emptyQueueText(tab: DisputeTab, query: string): string {
  if (query) return 'Хайлтад тохирох маргаан алга.';
  return tab === 'open' ? 'Нээлттэй маргаан алга.' : 'Шийдсэн маргаан алга.';
}
