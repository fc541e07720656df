import { clockTime } from '@/core/format/calendar';
import { fmtShortDate, yearMonthDay } from '@/core/format/dates';
import type { AppLanguage } from '@/core/language/translate';
import type { Course } from '@/domain/courses/records';

/** A start at midnight stands for a day whose hour is not set. */
function withTime(day: string, start: Date): string {
  const time = clockTime(start);
  return time === '00:00' ? day : `${day}, ${time}`;
}

/** "15 March 2024, 14:30" */
export function courseWhen({ startsAt }: Pick<Course, 'startsAt'>, lang: AppLanguage) {
  return startsAt && withTime(yearMonthDay(startsAt, lang), startsAt);
}

/** "15/3, 14:30" or "3 сарын 15, 14:30" */
export function courseWhenShort({ startsAt }: Pick<Course, 'startsAt'>, lang: AppLanguage) {
  if (!startsAt) return undefined;
  const day =
    lang === 'en' ? `${startsAt.getDate()}/${startsAt.getMonth() + 1}` : fmtShortDate(startsAt);
  return withTime(day, startsAt);
}
