import type { AppLanguage } from '@/core/language/translate';

import { clockTime, dayKey, type Moment } from './calendar';

const MN_MONTHS = [
  'нэгдүгээр',
  'хоёрдугаар',
  'гуравдугаар',
  'дөрөвдүгээр',
  'тавдугаар',
  'зургаадугаар',
  'долоодугаар',
  'наймдугаар',
  'есдүгээр',
  'аравдугаар',
  'арван нэгдүгээр',
  'арван хоёрдугаар',
];

export const EN_MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

/** Sunday first, as `Date.getDay` counts. */
export const MN_WEEKDAYS_SHORT = ['Ня', 'Да', 'Мя', 'Лх', 'Пү', 'Ба', 'Бя'];

/** Sunday first; each is a dictionary key. */
export const MN_WEEKDAYS = ['Ням', 'Даваа', 'Мягмар', 'Лхагва', 'Пүрэв', 'Баасан', 'Бямба'];

/** "гуравдугаар сарын 15" */
export function mnMonthDay(date: Date): string {
  return `${MN_MONTHS[date.getMonth()]} сарын ${date.getDate()}`;
}

/** "гуравдугаар сарын 15. Ба" */
export function mnMonthDayWeekday(date: Date): string {
  return `${mnMonthDay(date)}. ${MN_WEEKDAYS_SHORT[date.getDay()]}`;
}

/** "2024 оны гуравдугаар сар" */
export function mnYearMonth(date: Date): string {
  return `${date.getFullYear()} оны ${MN_MONTHS[date.getMonth()]} сар`;
}

/** "2024 оны гуравдугаар сарын 15" */
export function mnYearMonthDay(date: Date): string {
  return `${date.getFullYear()} оны ${mnMonthDay(date)}`;
}

/** "15 March 2024" in English, else as `mnYearMonthDay`. */
export function yearMonthDay(date: Date, lang: AppLanguage): string {
  return lang === 'en'
    ? `${date.getDate()} ${EN_MONTHS[date.getMonth()]} ${date.getFullYear()}`
    : mnYearMonthDay(date);
}

/** "5 сарын 9", in either language; empty without a date. */
export function fmtShortDate(date: Date | undefined): string {
  return date ? `${date.getMonth() + 1} сарын ${date.getDate()}` : '';
}

/** "2024.03.15" */
export function dottedDate(moment: Moment): string {
  return dayKey(moment).replaceAll('-', '.');
}

/** "2024.03.15 09:05"; a dash for a moment that is not known. */
export function dottedDateTime(moment: Moment | undefined): string {
  return moment ? `${dottedDate(moment)} ${clockTime(moment)}` : '—';
}
