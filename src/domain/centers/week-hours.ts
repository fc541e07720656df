import * as v from 'valibot';

import { clockTime, DAY_MS } from '@/core/format/calendar';
import { runsOf } from '@/core/grouping';
import type { WeekHours } from '@/core/identity/account';

export const WEEK_DAYS = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'] as const;

export type WeekDay = (typeof WEEK_DAYS)[number];

/** A `to` that is not after `from` lies on the next day. */
export type DayHours = NonNullable<WeekHours[WeekDay]>;

export const DAY_NAME_MN: Record<WeekDay, string> = {
  mon: 'Даваа',
  tue: 'Мягмар',
  wed: 'Лхагва',
  thu: 'Пүрэв',
  fri: 'Баасан',
  sat: 'Бямба',
  sun: 'Ням',
};

/** True for a text such as "09:00", from "00:00" to "23:59". */
export function isTimeOfDay(value: unknown): value is string {
  return typeof value === 'string' && /^([01]\d|2[0-3]):[0-5]\d$/.test(value);
}

const timeOfDay = v.custom<string>(isTimeOfDay);
const storedDay = v.nullable(v.object({ from: timeOfDay, to: timeOfDay }));
const storedWeek = v.fallback(v.record(v.string(), v.unknown()), {});

/** The clean form of stored hours: null is a closed day, and an unreadable day is not stated. */
export function normalizeWeekHours(value: unknown): WeekHours {
  const stored = v.parse(storedWeek, value);
  const week: WeekHours = {};
  for (const day of WEEK_DAYS) {
    const { success, output } = v.safeParse(storedDay, stored[day]);
    if (success) week[day] = output;
  }
  return week;
}

/** True when no day is stated. A week that is closed every day is not empty. */
export function isWeekHoursEmpty(week: WeekHours): boolean {
  return WEEK_DAYS.every((day) => week[day] === undefined);
}

/** All seven days, each with what `hoursOf` gives it; nothing means closed. */
export function fullWeek(hoursOf: (day: WeekDay) => DayHours | null | undefined): WeekHours {
  return Object.fromEntries(WEEK_DAYS.map((day) => [day, hoursOf(day) ?? null]));
}

export const formatDayHours = ({ from, to }: DayHours) => `${from}–${to}`;

/** The one-line summary, always in Mongolian; empty for an empty week. */
export function formatWeekHours(value: unknown): string {
  const week = normalizeWeekHours(value);
  if (isWeekHoursEmpty(week)) return '';

  return runsOf(WEEK_DAYS, (day) => (week[day] ? formatDayHours(week[day]) : 'амарна'))
    .map(({ key: hours, rows }) => {
      const names = rows.map((day) => DAY_NAME_MN[day]);
      const days = names.length > 2 ? `${names[0]}–${names.at(-1)}` : names.join(', ');
      return `${days} ${hours}`;
    })
    .join(' · ');
}

/** The day key of a moment in the device's time. */
export function weekDayOf(date: Date): WeekDay {
  return WEEK_DAYS[date.getDay() - 1] ?? 'sun';
}

// Times of day are zero-padded, so they compare as texts.
const runsPastMidnight = ({ from, to }: DayHours) => to <= from;

interface OpenState {
  /** Null when the week is empty and nothing is known. */
  open: boolean | null;
  today: DayHours | null;
}

/** Whether the point is open at a moment. Opening times are inclusive, closing times exclusive. */
export function openStateAt(value: unknown, now: Date): OpenState {
  const week = normalizeWeekHours(value);
  if (isWeekHoursEmpty(week)) return { open: null, today: null };

  const clock = clockTime(now);
  const today = week[weekDayOf(now)] ?? null;
  const yesterday = week[weekDayOf(new Date(now.getTime() - DAY_MS))];
  if (yesterday && runsPastMidnight(yesterday) && clock < yesterday.to) {
    return { open: true, today };
  }
  if (!today) return { open: false, today };
  return { open: clock >= today.from && (runsPastMidnight(today) || clock < today.to), today };
}

/** Today's opening time while the point is closed and that time is still ahead. */
export function opensLaterAt(value: unknown, now: Date): string | null {
  const { open, today } = openStateAt(value, now);
  return !open && today && clockTime(now) < today.from ? today.from : null;
}
