import * as v from 'valibot';

import { fmtAbs, relTime } from '@/admin/kit/format/times';
import { field } from '@/core/backend/fields';
import { DAY_MS } from '@/core/format/calendar';

const storedTime = v.union([v.number(), field.maybeDate()]);

/** A stored time in epoch milliseconds, be it a timestamp or a number; 0 for anything else. */
export const entryMs = (value: unknown) => Number(v.parse(storedTime, value)) || 0;

const LOG_AGE_UNITS = [
  { minutes: 24 * 60, ago: 'өдөр өмнө' },
  { minutes: 60, ago: 'цаг өмнө' },
  { minutes: 1, ago: 'мин өмнө' },
];

/** The age of a row during its first week, then its date. Mongolian in both languages. */
export function logTime(ms: number, now = Date.now()): string {
  const date = ms === 0 ? undefined : new Date(ms);
  return now - ms < 7 * DAY_MS ? relTime(date, now, LOG_AGE_UNITS) : fmtAbs(date);
}
