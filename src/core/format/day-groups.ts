import { groupBy, runsOf } from '@/core/grouping';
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

const isSameDay = (a: Date, b: Date) =>
  a.getDate() === b.getDate() &&
  a.getMonth() === b.getMonth() &&
  a.getFullYear() === b.getFullYear();

/** The heading of a day in a history list. */
export function dayLabel(ms: number, t: Translate, now = new Date()): string {
  const date = new Date(ms);
  if (isSameDay(date, now)) return t('Өнөөдөр');
  if (isSameDay(date, startOfDay(now, -1))) return t('Өчигдөр');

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
  return runsOf(rows, (row) => dayKey(timeOf(row))).map((run) => ({
    ...run,
    label: dayLabel(timeOf(run.rows[0]), t),
  }));
}

/** The options of a month filter, newest first. */
export function monthsPresent<Row>(
  rows: readonly Row[],
  timeOf: (row: Row) => number,
  t?: Translate,
): MonthOption[] {
  return [...groupBy(rows, (row) => monthKey(timeOf(row)))]
    .sort(([a], [b]) => (a < b ? 1 : -1))
    .map(([id, { length: count }]) => ({ id, label: `${monthLabel(id, t)} (${count})`, count }));
}
