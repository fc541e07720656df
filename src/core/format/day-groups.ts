import { isEn, type Translate } from '@/core/language/translate';

import { dayKey, monthKey, startOfDay } from './calendar';
import { EN_MONTHS, MN_WEEKDAYS } from './dates';

export interface DayGroup<Row> {
  key: string;
  label: string;
  rows: Row[];
}

export interface MonthOption {
  id: string;
  label: string;
  count: number;
}

/** The heading of a day in a history list. */
export function dayLabel(ms: number, t: Translate, now = new Date()): string {
  const date = new Date(ms);
  if (dayKey(date) === dayKey(now)) return t('Өнөөдөр');
  if (dayKey(date) === dayKey(startOfDay(now, -1))) return t('Өчигдөр');

  const day = `${date.getMonth() + 1} ${t('сарын')} ${date.getDate()}`;
  const year = date.getFullYear();
  if (year === now.getFullYear()) return `${day}, ${t(MN_WEEKDAYS[date.getDay()] ?? '')}`;
  return isEn(t) ? `${day}, ${year}` : `${year} оны ${day}`;
}

/** "2024 оны 3 сар" or "March 2024", from a month key. */
export function monthLabel(key: string, t?: Translate): string {
  const [year, month = 1] = key.split('-').map(Number);
  return t && isEn(t) ? `${EN_MONTHS[month - 1]} ${year}` : `${year} оны ${month} сар`;
}

/** Gathers adjacent rows of one day, so the rows must come sorted. */
export function groupByDay<Row>(
  rows: readonly Row[],
  timeOf: (row: Row) => number,
  t: Translate,
): DayGroup<Row>[] {
  const groups: DayGroup<Row>[] = [];
  for (const row of rows) {
    const key = dayKey(timeOf(row));
    const last = groups.at(-1);
    if (last?.key === key) last.rows.push(row);
    else groups.push({ key, label: dayLabel(timeOf(row), t), rows: [row] });
  }
  return groups;
}

/** The options of a month filter, newest first. */
export function monthsPresent<Row>(
  rows: readonly Row[],
  timeOf: (row: Row) => number,
  t?: Translate,
): MonthOption[] {
  const counts = new Map<string, number>();
  for (const row of rows) {
    const key = monthKey(timeOf(row));
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  return [...counts]
    .sort(([a], [b]) => (a < b ? 1 : -1))
    .map(([id, count]) => ({ id, label: `${monthLabel(id, t)} (${count})`, count }));
}
