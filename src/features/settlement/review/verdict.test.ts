import { TRANSLATORS } from '@/core/language/translate';

import { homePath, verdictOf } from './verdict';

const verdict = (status: string) => verdictOf({ status, totalMnt: 130 }, TRANSLATORS.mn);

test('the wait names the full total, the credit what the commission leaves, halves rounded up', () => {
  expect(verdict('awaiting_center_payment')?.text).toMatch(/^Төлбөр баталгаажмагц ₮ 130 таны/);
  expect(verdict('completed')).toMatchObject({
    stage: 'credited',
    text: '₮ 124 таны дансанд орлоо.',
  });
  expect(verdict('auto_credited')).toEqual(verdict('completed'));
});

test.each([
  ['disputed', 'Гомдол гаргалаа', 'Гомдол хүлээн авлаа', /хариу мэдэгдэнэ/],
  ['cancelled_by_dispute', 'Гомдол гаргалаа', 'Гомдол хүлээн авлаа', /цуцлагдсан/],
  ['cancelled_by_center', 'Баталгаажуулалт', 'Цэгээс цуцалсан', /цуцлагдсан/],
])('a %s settlement speaks of a dispute only if there was one', (status, title, heading, text) => {
  expect(verdict(status)).toEqual({
    stage: 'closed',
    title,
    heading,
    text: expect.stringMatching(text),
  });
});

test.each(['locked', 'pending', 'expired', 'payment_failed', 'constructor'])(
  'a %s settlement is shown for review',
  (status) => expect(verdict(status)).toBeUndefined(),
);

test.each([
  ['verification', 'org', '/org'],
  ['verification', 'center', '/ctr'],
  ['verification', 'regular', '/user'],
  ['dropoff', 'org', '/user'],
] as const)('a %s left by the type %s leads to %s', (scope, type, path) => {
  expect(homePath(scope, type)).toBe(path);
});
