import { EN_MONTHS } from '@/core/format/dates';
import { currentLang } from '@/core/language/translate';

/** "17 12 сар", or "December 17" in English. */
export function fmtTxnDate(date: Date | undefined): string {
  if (!date) return '—';
  return currentLang() === 'en'
    ? `${EN_MONTHS[date.getMonth()]} ${date.getDate()}`
    : `${date.getDate()} ${date.getMonth() + 1} сар`;
}
