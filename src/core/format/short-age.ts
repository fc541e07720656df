import { DAY_MS, HOUR_MS, MINUTE_MS } from './calendar';

/** "5 мин", Mongolian in either language. Null from a week on, when a date says more. */
export function shortAge(time: Date, now: number): string | null {
  const age = now - time.getTime();
  if (age < MINUTE_MS) return 'саяхан';
  if (age < HOUR_MS) return `${Math.floor(age / MINUTE_MS)} мин`;
  if (age < DAY_MS) return `${Math.floor(age / HOUR_MS)} цаг`;
  return age < 7 * DAY_MS ? `${Math.floor(age / DAY_MS)} өдөр` : null;
}
