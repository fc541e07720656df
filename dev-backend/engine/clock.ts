export type Span = { days?: number; hours?: number; minutes?: number; seconds?: number };

const ULAANBAATAR_OFFSET_HOURS = 8;

let aheadMs = 0;

export function spanMs({ days = 0, hours = 0, minutes = 0, seconds = 0 }: Span): number {
  return (((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000;
}

/** The server's time. Use it in place of `new Date()`, so that tests can move it. */
export const now = () => new Date(Date.now() + aheadMs);

export const fromNow = (span: Span) => new Date(now().getTime() + spanMs(span));

export const ago = (span: Span) => new Date(now().getTime() - spanMs(span));

/** The day in Ulaanbaatar, as "YYYY-MM-DD", so many days after today. */
export function dayFromToday(days: number): string {
  return fromNow({ days, hours: ULAANBAATAR_OFFSET_HOURS }).toISOString().slice(0, 10);
}

/** The Monday that begins a moment's week in Ulaanbaatar, as "YYYY-MM-DD". */
export function mondayOf(moment: Date): string {
  const day = new Date(moment.getTime() + spanMs({ hours: ULAANBAATAR_OFFSET_HOURS }));
  day.setUTCDate(day.getUTCDate() - ((day.getUTCDay() + 6) % 7));
  return day.toISOString().slice(0, 10);
}

export function advanceClock(span: Span): void {
  aheadMs += spanMs(span);
}

export function resetClock(): void {
  aheadMs = 0;
}
