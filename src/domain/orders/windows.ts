import { DAY_MS, dayKey, HOUR_MS, startOfDay, type Moment } from '@/core/format/calendar';
import { MN_WEEKDAYS } from '@/core/format/dates';
import { lookup } from '@/core/lookup';

export const TIME_OF_DAY = [
  { id: 'morning', label: 'Өглөө', range: '08:00 — 12:00' },
  { id: 'afternoon', label: 'Өдөр', range: '12:00 — 17:00' },
  { id: 'evening', label: 'Орой', range: '17:00 — 21:00' },
] as const;

export type TimeOfDay = (typeof TIME_OF_DAY)[number]['id'];

export const TIME_OF_DAY_LABEL: Readonly<Record<string, string>> = Object.fromEntries(
  TIME_OF_DAY.map(({ id, label }) => [id, label]),
);

/** One time of day on one local day ("YYYY-MM-DD"). */
export interface PickupWindow {
  date: string;
  /** A `TimeOfDay`, unless a stored order says otherwise. */
  timeOfDay: string;
}

/** Whether the time has passed in Ulaanbaatar. */
export function isWindowOver({ date, timeOfDay }: PickupWindow, now: Moment = Date.now()): boolean {
  const end = TIME_OF_DAY.find(({ id }) => id === timeOfDay)?.range.slice(-5);
  return Date.parse(`${date}T${end}+08:00`) <= Number(now);
}

/** A day that a form offers. `label` and `sub` are Mongolian source texts. */
export interface DateOption {
  value: string;
  label: string;
  sub: string;
}

const NEAR_DAY_WORDS = ['Өнөөдөр', 'Маргааш'];

const monthAndDay = (month: number, day: number) => `${month} сар ${day}`;

const dayWord = (date: Date, daysAhead: number) =>
  NEAR_DAY_WORDS[daysAhead] ?? MN_WEEKDAYS[date.getDay()] ?? '';

/** The day that lies `daysAhead` of today (behind it, when negative). */
export function dateOption(daysAhead: number, now: Moment = Date.now()): DateOption {
  const date = startOfDay(now, daysAhead);
  return {
    value: dayKey(date),
    label: dayWord(date, daysAhead),
    sub: monthAndDay(date.getMonth() + 1, date.getDate()),
  };
}

/** `count` local days, starting today. */
export function nextDateOptions(count = 4, now: Moment = Date.now()): DateOption[] {
  return Array.from({ length: count }, (_, daysAhead) => dateOption(daysAhead, now));
}

/** A word for a day of the coming week, month and day for any other; an unreadable text stays as it is. */
export function formatWindowDate(text: string, now: Moment = Date.now()): string {
  const [year, month, day] = text.split('-').map(Number);
  if (!year || !month || !day) return text;
  const date = new Date(year, month - 1, day);
  // Rounded, because a day in which the clocks change is not 24 hours long.
  const daysAhead = Math.round((date.getTime() - startOfDay(now).getTime()) / DAY_MS);
  return daysAhead >= 0 && daysAhead < 7 ? dayWord(date, daysAhead) : monthAndDay(month, day);
}

/** "Маргааш · Өглөө", untranslated. */
export function formatWindow({ date, timeOfDay }: PickupWindow, now?: Moment): string {
  return `${formatWindowDate(date, now)} · ${lookup(TIME_OF_DAY_LABEL, timeOfDay) ?? timeOfDay}`;
}

/** Hours to the order's deadline, negative once it has passed; null without one. */
export function orderHoursLeft({ expiresAt }: { expiresAt?: Date }, now: Moment): number | null {
  return expiresAt ? (expiresAt.getTime() - Number(now)) / HOUR_MS : null;
}
