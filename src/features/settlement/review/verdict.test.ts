import { TRANSLATORS } from '@/core/language/translate';

import { homePath, verdictOf } from './verdict';

const verdict = (status: string, platformFeeRate?: number) =>
  verdictOf({ status, totalMnt: 130 }, TRANSLATORS.mn, platformFeeRate);

test('the wait names the full total, the credit what the commission leaves, halves rounded up', () => {
  expect(verdict('awaiting_center_payment')?.text).toMatch(/^Төлбөр баталгаажмагц ₮ 130 таны/);
  expect(verdict('completed', 0.04)).toMatchObject({
    stage: 'credited',
    text: '₮ 124 таны дансанд орлоо.',
  });
  expect(verdict('auto_credited', 0.04)).toEqual(verdict('completed', 0.04));
  expect(verdict('completed')?.text).toBe('… таны дансанд орлоо.');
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
