import type { Dispute } from '@/admin/shared/dispute-record';
import { HOUR_MS, lastCreatedFirst } from '@/core/format/calendar';
import { fmtMnt } from '@/core/format/numbers';
import { matchesSearch } from '@/core/format/search';

import { reasonLabel, SCOPE_LABEL } from './labels';

export type DisputeTab = 'open' | 'resolved';

export const DISPUTE_TABS: readonly { value: DisputeTab; label: string }[] = [
  { value: 'open', label: 'Нээлттэй' },
  { value: 'resolved', label: 'Шийдсэн' },
];

/** Fixed: it does not follow the platform's `disputeSlaHours`. */
const OVERDUE_HOURS = 48;

export interface QueuedDispute extends Dispute {
  ageHours: number;
}

function searchedTexts(dispute: Dispute, tab: DisputeTab) {
  const { disputeId, openerName, openerId, centerName, reason, scope, totalMnt } = dispute;
  return [
    ...[disputeId, openerName, openerId, centerName, reason],
    ...[reasonLabel(reason), SCOPE_LABEL[scope], totalMnt?.toString(), fmtMnt(totalMnt ?? 0)],
    DISPUTE_TABS.find(({ value }) => value === tab)?.label,
  ];
}

const ageInHours = (createdAt: Date | undefined, now: number) =>
  createdAt ? Math.max(0, Math.floor((now - createdAt.getTime()) / HOUR_MS)) : 0;

/** The matching disputes with their ages: open ones oldest first, resolved ones newest first. */
export function queueOf(
  disputes: readonly Dispute[],
  tab: DisputeTab,
  search: string,
  now = Date.now(),
): QueuedDispute[] {
  return disputes
    .filter((dispute) => matchesSearch(search, ...searchedTexts(dispute, tab)))
    .sort((a, b) => (tab === 'open' ? lastCreatedFirst(b, a) : lastCreatedFirst(a, b)))
    .map((dispute) => ({ ...dispute, ageHours: ageInHours(dispute.createdAt, now) }));
}

export const countOverdue = (queue: readonly QueuedDispute[]) =>
  queue.filter(({ ageHours }) => ageHours >= OVERDUE_HOURS).length;

export function emptyQueueText(tab: DisputeTab, search: string): string {
  if (search.trim()) return 'Хайлтад тохирох маргаан алга.';
  return tab === 'open' ? 'Нээлттэй маргаан алга.' : 'Шийдсэн маргаан алга.';
}
