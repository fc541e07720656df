import { createContext, use } from 'react';

import { TRANSLATORS, type AppLanguage, type Translate } from './translate';

interface Language {
  lang: AppLanguage;
  /** Chooses the language for this run and remembers it on the device. */
  setLang: (lang: AppLanguage) => void;
}

export const LanguageContext = createContext<Language>({ lang: 'mn', setLang: () => {} });

export function useLang(): Language {
  return use(LanguageContext);
}

/** The translation function; the same one for as long as the language stays the same. */
export function useT(): Translate {
  return TRANSLATORS[useLang().lang];
}
