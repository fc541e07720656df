import { DAY_MS, startOfDay } from '@/core/format/calendar';
import { shortAge } from '@/core/format/short-age';
import { runsOf } from '@/core/grouping';

/** The heading of a notification's day, untranslated. A midnight belongs to the day it begins. */
export function dayBucket(time: Date | undefined, now: number): string {
  if (!time) return 'Өмнөх';
  const daysBack = Math.ceil((startOfDay(now).getTime() - time.getTime()) / DAY_MS);
  if (daysBack <= 0) return 'Өнөөдөр';
  if (daysBack === 1) return 'Өчигдөр';
  return daysBack <= 7 ? 'Энэ долоо хоногт' : 'Өмнөх';
}

/** Gathers neighbouring rows under the heading of their day. */
export function groupByBucket<Row extends { createdAt?: Date }>(
  rows: readonly Row[],
  now = Date.now(),
) {
  const runs = runsOf(rows, (row) => dayBucket(row.createdAt, now));
  return runs.map((run) => ({ label: run.key, rows: run.rows }));
}

/** How long ago a notification came; Mongolian in either language. */
export function ageText(time: Date | undefined, now = Date.now()): string {
  if (!time) return '';
  return shortAge(time, now) ?? `${time.getMonth() + 1} сар ${time.getDate()}`;
}
