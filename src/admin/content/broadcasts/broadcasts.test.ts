import { TRANSLATORS } from '@/core/language/translate';

import { BLANK_BROADCAST, draftProblem, requestOf } from './broadcast-draft';
import { detailLine, senderLine } from './sent-lines';

test('accounts are split at commas, blanks and line breaks, and there must be one', () => {
  const to = (uids: string) =>
    ({ ...BLANK_BROADCAST, recipients: 'uids', body: 'Hi', uids }) as const;
  expect(requestOf(to(' a, b\nc a,')).audience).toEqual({ uids: ['a', 'b', 'c', 'a'] });
  expect(draftProblem(to(' ,\n,'))).toMatch(/UID/);
});

test.each([
  [{ audience: 'uids', sent: 1, category: 'warning' }, 'Specific users  ·  1 user  ·  Warning'],
  [{ audience: 'vip', sent: 0, category: 'gossip' }, 'vip  ·  0 users'],
  [{}, ''],
])('the details %j read "%s"', (meta, line) => {
  expect(detailLine(meta, TRANSLATORS.en)).toBe(line);
});

test('a broadcast shows its age for a week, then its day', () => {
  const entry = { createdAt: new Date(2026, 2, 5, 9), adminName: 'Бат' };
  expect(senderLine(entry, new Date(2026, 2, 5, 10, 1).getTime())).toBe('1 цаг  ·  Бат');
  expect(senderLine(entry, new Date(2026, 2, 13).getTime())).toBe('3/5  ·  Бат');
});
