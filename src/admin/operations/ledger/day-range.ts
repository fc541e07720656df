import { fmtDay, presetRange } from '@/admin/kit/format/times';
import type { QuerySpec } from '@/core/backend/query-spec';
import { parseDayKey, startOfDay } from '@/core/format/calendar';

/** Local days as "YYYY-MM-DD", both included. */
export interface DayRange {
  from: string;
  to: string;
}

export const LEDGER_RANGE_PRESETS = [
  { value: 'today', label: 'Өнөөдөр' },
  { value: '7d', label: 'Сүүлийн 7 хоног' },
  { value: 'month', label: 'Энэ сар' },
];

/** On the first and the seventh of a month, two presets mean the same days. */
export function isPreset(range: DayRange | null, preset: string): boolean {
  const { from, to } = presetRange(preset);
  return range?.from === from && range.to === to;
}

export function rangeLabel({ from, to }: DayRange): string {
  const days = from === to ? [from] : [from, to];
  return days.map((day) => fmtDay(parseDayKey(day))).join(' — ');
}

export function createdWithin({ from, to }: DayRange): QuerySpec['where'] {
  const lastDay = parseDayKey(to);
  return [
    ['createdAt', '>=', parseDayKey(from)],
    ['createdAt', '<', lastDay && startOfDay(lastDay, 1)],
  ];
}
