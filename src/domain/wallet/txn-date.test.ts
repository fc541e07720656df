import { setActiveLang } from '@/core/language/translate';

import { fmtTxnDate } from './txn-date';

test.each([
  ['mn', new Date(2026, 11, 17), '17 12 сар'],
  ['en', new Date(2026, 11, 17), 'December 17'],
  ['en', undefined, '—'],
] as const)('in "%s", %p is written "%s"', (lang, date, text) => {
  setActiveLang(lang);
  expect(fmtTxnDate(date)).toBe(text);
});
