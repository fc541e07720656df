import { deviceNodeRecord } from '@/domain/devices/records';

import { BLANK_NODE, draftProblem, upsertOf } from './node-draft';
import { parentChoices } from './parent-choices';

const node = (name: string, parentId?: string) => deviceNodeRecord.read(name, { name, parentId });

test('a node cannot be placed inside its own branch, however deep that is', () => {
  const chain = Array.from({ length: 12 }, (_, depth) => node(`n${depth + 1}`, `n${depth}`));
  const nodes = [...chain, node('n0'), node('ring', 'ring'), node('a', 'n0'), node('b', 'gone')];

  expect(parentChoices(nodes, 'n1').map(({ id }) => id)).toEqual(['b', 'n0', 'a', 'ring']);
  expect(parentChoices(nodes, 'ring')).toContainEqual({ id: 'a', label: 'n0 › a' });
  expect(parentChoices(nodes, undefined)).toHaveLength(nodes.length);
});

test.each([
  ['', '', null],
  ['0', '0', null],
  ['900', '1000', null],
  ['0', '', expect.stringMatching(/^Үнийг хоёуланг/)],
  ['', '5', expect.stringMatching(/^Үнийг хоёуланг/)],
  ['1000', '900', expect.stringMatching(/^Дээд үнэ/)],
])('the prices "%s" to "%s"', (priceMinMnt, priceMaxMnt, problem) => {
  expect(draftProblem({ ...BLANK_NODE, name: 'Утас', priceMinMnt, priceMaxMnt })).toEqual(problem);
});

test('a price of 0 is a price, and an empty order is 0', () => {
  expect(upsertOf({ ...BLANK_NODE, priceMinMnt: '0', priceMaxMnt: '0' }, null)).toMatchObject({
    priceMinMnt: 0,
    priceMaxMnt: 0,
    order: 0,
  });
});
