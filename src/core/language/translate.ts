import { lookup } from '@/core/lookup';
import { EN } from '@/dictionary';
import { STAFF_EN } from '@/dictionary/staff';

export type AppLanguage = 'mn' | 'en';

/** Turns a Mongolian source text into the text to show. A count of 1 picks the English singular. */
export type Translate = (text: string, count?: number) => string;

const LANG_PROBE = '__lang__';

export const TRANSLATORS: Record<AppLanguage, Translate> = {
  mn: (text) => text,
  en(text, count) {
    // In this order, a member's own texts never cause the staff's tables to be evaluated.
    const entries = Object.hasOwn(EN, text) ? EN : STAFF_EN;
    return (count === 1 && lookup(entries, `${text}#1`)) || (lookup(entries, text) ?? text);
  },
};

export function isEn(t: Translate): boolean {
  return t(LANG_PROBE) === 'en';
}

/** "Төлбөр" where the reader is the one who pays. Its plain entry is "Payout", as staff see it. */
export function paymentWord(t: Translate): string {
  return t(isEn(t) ? 'Төлбөр#paying' : 'Төлбөр');
}

/** "Болих" beside a button that cancels something, where a plain "Cancel" would leave no choice. */
export function decliningWord(t: Translate): string {
  return t(isEn(t) ? 'Болих#declining' : 'Болих');
}

let activeLang: AppLanguage = 'mn';

/** The active language, for code outside React such as unit and date labels. */
export function currentLang(): AppLanguage {
  return activeLang;
}

export function setActiveLang(lang: AppLanguage): void {
  activeLang = lang;
}
