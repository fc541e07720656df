import { clockTime, dayKey, MINUTE_MS, startOfDay } from '@/core/format/calendar';

// The console writes times the same way in both languages.

const UNKNOWN = '—';

/** "3 сар 7" */
export function fmtDay(date: Date | null | undefined): string {
  return date ? `${date.getMonth() + 1} сар ${date.getDate()}` : UNKNOWN;
}

/** "3 сар 7, 09:05" */
export function fmtAbs(date: Date | null | undefined): string {
  return date ? `${fmtDay(date)}, ${clockTime(date)}` : UNKNOWN;
}

/** Longest first. A month is 30 days, and a year 12 such months. */
const AGE_UNITS = [
  { minutes: 360 * 24 * 60, ago: 'жилийн өмнө' },
  { minutes: 30 * 24 * 60, ago: 'сарын өмнө' },
  { minutes: 24 * 60, ago: 'өдрийн өмнө' },
  { minutes: 60, ago: 'цагийн өмнө' },
  { minutes: 1, ago: 'мин өмнө' },
];

/** "5 мин өмнө" */
export function relTime(
  date: Date | null | undefined,
  now = Date.now(),
  units = AGE_UNITS,
): string {
  if (!date) return UNKNOWN;
  const age = (now - date.getTime()) / MINUTE_MS;
  const unit = units.find(({ minutes }) => age >= minutes);
  return unit ? `${Math.floor(age / unit.minutes)} ${unit.ago}` : 'саяхан';
}

/** The first and last local day of "today", "7d" or "month"; no range for any other key. */
export function presetRange(key: string, today = new Date()): { from: string; to: string } {
  const since = (daysBack: number) => ({
    from: dayKey(startOfDay(today, -daysBack)),
    to: dayKey(today),
  });

  switch (key) {
    case 'today':
      return since(0);
    case '7d':
      return since(6);
    case 'month':
      return since(today.getDate() - 1);
    default:
      return { from: '', to: '' };
  }
}
