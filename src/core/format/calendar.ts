export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

/** A date, or its epoch milliseconds. Everything here reads it in the device's local time. */
export type Moment = Date | number;

export function pad2(value: number): string {
  return String(value).padStart(2, '0');
}

/** "2024-03" */
export function monthKey(moment: Moment): string {
  const date = new Date(moment);
  return `${date.getFullYear()}-${pad2(date.getMonth() + 1)}`;
}

/** "2024-03-15", the form in which days travel. */
export function dayKey(moment: Moment): string {
  return `${monthKey(moment)}-${pad2(new Date(moment).getDate())}`;
}

/** The midnight that begins a "2024-03-15" day; undefined for any other text. */
export function parseDayKey(key: string | undefined): Date | undefined {
  const match = /^(\d{4})-(\d{2})-(\d{2})$/.exec(key ?? '');
  return match ? new Date(Number(match[1]), Number(match[2]) - 1, Number(match[3])) : undefined;
}

/** The midnight that begins the moment's day, or the day `daysAhead` of it. */
export function startOfDay(moment: Moment, daysAhead = 0): Date {
  const date = new Date(moment);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysAhead);
}

/** The midnight that begins the Monday of the moment's week. */
export function startOfWeek(moment: Moment): Date {
  return startOfDay(moment, -((new Date(moment).getDay() + 6) % 7));
}

/** "09:05" */
export function clockTime(moment: Moment): string {
  const date = new Date(moment);
  return `${pad2(date.getHours())}:${pad2(date.getMinutes())}`;
}

/** A comparer for newest first; rows without a time go last. */
export function newestFirst<Row>(timeOf: (row: Row) => Moment | undefined) {
  return (a: Row, b: Row) => Number(timeOf(b) ?? 0) - Number(timeOf(a) ?? 0);
}

/** The commonest such comparer: by `createdAt`. */
export const lastCreatedFirst = newestFirst((row: { createdAt?: Moment }) => row.createdAt);
