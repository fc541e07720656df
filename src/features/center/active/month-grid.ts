import type { Moment } from '@/core/format/calendar';

/** The first day of the moment's month, or of the month `monthsAhead` of it. */
export function startOfMonth(moment: Moment, monthsAhead = 0): Date {
  const date = new Date(moment);
  return new Date(date.getFullYear(), date.getMonth() + monthsAhead, 1);
}

/** A month's cells, seven to a week from Sunday: null for those before its first day. */
export function monthCells(month: Date): (Date | null)[] {
  const dayOf = (day: number, monthsAhead = 0) =>
    new Date(month.getFullYear(), month.getMonth() + monthsAhead, day);
  const blanks = Array.from({ length: dayOf(1).getDay() }, () => null);
  const days = Array.from({ length: dayOf(0, 1).getDate() }, (_, index) => dayOf(index + 1));
  return [...blanks, ...days];
}
