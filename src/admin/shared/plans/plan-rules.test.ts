import { HOUR_MS } from '@/core/format/calendar';
import { TRANSLATORS } from '@/core/language/translate';

import { initialDate, laterDate, parseDateInput } from './plan-change';
import { daysLeftOf, expiryLine, subTone } from './plan-rules';
import { planRecord } from './records';

const NOW = new Date(2026, 2, 7, 12).getTime();
const endingIn = (hours: number) =>
  planRecord.read('s1', { expiresAt: new Date(NOW + hours * HOUR_MS) });

test.each([
  ['active', 7 * 24 + 1, 'green', '2026.03.14 · 8 хоног үлдсэн'],
  ['active', 7 * 24, 'amber', '2026.03.14 · 7 хоног үлдсэн'],
  ['active', 2, 'amber', '2026.03.07 · 1 хоног үлдсэн'],
  ['active', -3, 'red', '2026.03.07 · Ends today'],
  ['grace', -30, 'amber', '2026.03.06 · 1 хоногийн өмнө дууссан'],
  ['paused', 2, 'neutral', '2026.03.07 · 1 хоног үлдсэн'],
])('a plan that is %s and ends in %d hours is %s', (status, hours, tone, line) => {
  const plan = endingIn(hours);
  const daysLeft = daysLeftOf(plan, NOW);
  expect([subTone(status, daysLeft), expiryLine(TRANSLATORS.en, plan, daysLeft)]).toEqual([
    tone,
    line,
  ]);
});

test('a typed day ends at its last second, and has to exist', () => {
  expect(parseDateInput(' 2028-02-29 ')).toBe(new Date(2028, 1, 29, 23, 59, 59).getTime());
  for (const text of ['2026-02-29', '2026-2-28', '2026-00-10', '2026-04-31', '2026-13-01', '']) {
    expect(parseDateInput(text)).toBeNull();
  }
});

test('the date starts at the expiry or today, and moves on from what is typed', () => {
  expect([48, -24].map((hours) => initialDate(endingIn(hours), NOW))).toEqual([
    '2026-03-09',
    '2026-03-07',
  ]);
  expect(['2026-01-31', '31.01.2026'].map((text) => laterDate(text, 30, NOW))).toEqual([
    '2026-03-02',
    '2026-04-06',
  ]);
});
