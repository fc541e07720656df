import { HOUR_MS } from '@/core/format/calendar';

const ULAANBAATAR_OFFSET_MS = 8 * HOUR_MS;
const MONDAY = 1;
const PAYOUT_HOUR = 9;

/**
 * The next weekly payout: Monday, until 09:00 Ulaanbaatar time.
 * `day` is shifted so that its UTC fields read as the Ulaanbaatar calendar.
 */
export function nextPayoutDay(now: Date): { day: Date; isToday: boolean } {
  const day = new Date(now.getTime() + ULAANBAATAR_OFFSET_MS);
  const toMonday = (MONDAY - day.getUTCDay() + 7) % 7;
  const daysAhead = toMonday === 0 && day.getUTCHours() >= PAYOUT_HOUR ? 7 : toMonday;
  day.setUTCDate(day.getUTCDate() + daysAhead);
  return { day, isToday: daysAhead === 0 };
}

/** The label of the next payout day; Mongolian in both languages. */
export function nextPayoutLabel(now = new Date()): string {
  const { day, isToday } = nextPayoutDay(now);
  return isToday ? 'Даваа гаригт' : `${day.getUTCMonth() + 1} сарын ${day.getUTCDate()}`;
}
