import { HOUR_MS, MINUTE_MS, pad2, type Moment } from '@/core/format/calendar';

export const UB_TIME_ZONE = 'Asia/Ulaanbaatar';

/** What the wall clock and the calendar show in Ulaanbaatar. */
export interface UbParts {
  /** "2026-09-20", so that text order is calendar order. */
  date: string;
  hour: number;
  minute: number;
  /** Sunday is 0. */
  weekday: number;
}

const USUAL_OFFSET_MS = 8 * HOUR_MS;

let format: Intl.DateTimeFormat | undefined;

/** The weekday of a "2026-09-20" day, which is the same in every zone. */
export const weekdayOf = (date: string) => new Date(date).getUTCDay();

export function ubParts(instant: Moment): UbParts {
  format ??= new Intl.DateTimeFormat('en-US', {
    timeZone: UB_TIME_ZONE,
    hour12: false,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  });
  const parts = format.formatToParts(new Date(instant));
  const part = (name: Intl.DateTimeFormatPartTypes) =>
    parts.find(({ type }) => type === name)?.value;
  const date = `${part('year')}-${part('month')}-${part('day')}`;

  // Some formatters write midnight as 24.
  const hour = Number(part('hour')) % 24;
  return { date, hour, minute: Number(part('minute')), weekday: weekdayOf(date) };
}

const readAsUtc = ({ date, hour, minute }: UbParts) =>
  Date.parse(date) + hour * HOUR_MS + minute * MINUTE_MS;

/** The instant of a wall-clock time: guessed at the usual offset, then corrected by the zone's rules. */
export function ubInstant(parts: UbParts): Date {
  const guess = readAsUtc(parts) - USUAL_OFFSET_MS;
  const error = readAsUtc(ubParts(guess)) - readAsUtc(parts);
  return new Date(guess - error);
}

/** "2026-09-20 10:30" in Ulaanbaatar, whatever the device's zone. */
export function formatUb(instant: Moment): string {
  const { date, hour, minute } = ubParts(instant);
  return `${date} ${pad2(hour)}:${pad2(minute)}`;
}
