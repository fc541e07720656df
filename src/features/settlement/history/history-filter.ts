import { monthKey } from '@/core/format/calendar';
import { matchesText } from '@/core/format/search';
import type { HistoryRow } from '@/domain/settlement/history';
import { hasSettlementStatus } from '@/domain/settlement/status';

export const STATUS_GROUPS = [
  { id: 'done', label: 'Дууссан' },
  { id: 'waiting', label: 'Хүлээгдэж буй' },
  { id: 'failed', label: 'Болоогүй' },
] as const;

export const KINDS = [
  { id: 'pickup', label: 'Хог ачуулга' },
  { id: 'dropoff', label: 'Цэг дээр' },
] as const;

type StatusGroup = (typeof STATUS_GROUPS)[number]['id'];

/** Null lets everything through. */
export interface HistoryFilter {
  search: string;
  group: StatusGroup | null;
  kind: HistoryRow['kind'] | null;
  /** "2024-03" */
  month: string | null;
}

export const NO_HISTORY_FILTER: HistoryFilter = {
  search: '',
  group: null,
  kind: null,
  month: null,
};

function statusGroup(row: HistoryRow): StatusGroup {
  if (hasSettlementStatus(row, 'completed', 'auto_credited')) return 'done';
  return hasSettlementStatus(row, 'pending', 'locked', 'awaiting_center_payment')
    ? 'waiting'
    : 'failed';
}

export function isFiltering({ search, group, kind, month }: HistoryFilter): boolean {
  return Boolean(search.trim() || group || kind || month);
}

export function filterHistory(
  rows: readonly HistoryRow[],
  { search, group, kind, month }: HistoryFilter,
): HistoryRow[] {
  return rows.filter(
    (row) =>
      (!kind || row.kind === kind) &&
      (!group || statusGroup(row) === group) &&
      (!month || monthKey(row.createdAt) === month) &&
      matchesText(
        search,
        row.counterpartName,
        row.counterpartPhone,
        row.itemsSummary,
        ...row.items.map((item) => item.materialName),
      ),
  );
}
