import { agreementText } from './agreement';

const template = (title: string, version: number, active = true) => ({
  title,
  body: '',
  version,
  active,
});

test.each([
  [
    'the highest active version',
    [template('a', 2), template('b', 3, false), template('c', 1)],
    'a',
  ],
  ['the first of equal versions', [template('a', 0), template('b', 2), template('c', 2)], 'b'],
  [
    'the built-in text without an active one',
    [template('a', 4, false)],
    'Хамтын ажиллагааны гэрээ',
  ],
])('the signer is shown %s', (_, templates, title) => {
  expect(agreementText('org', templates).title).toBe(title);
});

test.each([
  ['org', 11],
  ['center', 10],
] as const)('the built-in text for %s has %i numbered clauses', (role, count) => {
  const [, ...clauses] = agreementText(role, []).body.split('\n\n');
  expect(clauses).toHaveLength(count);
  clauses.forEach((clause, i) =>
    expect(clause).toMatch(RegExp(`^${i + 1}\\. [\\p{Lu} ]+\\n.+$`, 'u')),
  );
});
