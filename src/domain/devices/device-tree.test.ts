import { deviceTree } from './device-tree';
import { priceLabel } from './price-label';
import { deviceNodeRecord } from './records';

const node = (id: string, parentId: string | null) => deviceNodeRecord.read(id, { parentId });
const ids = (nodes: readonly { nodeId: string }[]) => nodes.map(({ nodeId }) => nodeId).join(' ');

test('a node under a missing parent is on no level, but can still be opened', () => {
  const tree = deviceTree([
    node('top', null),
    node('b', 'top'),
    node('a', 'top'),
    node('orphan', 'gone'),
  ]);
  expect([null, 'top', 'a', 'unknown'].map((id) => ids(tree.kids(id)))).toEqual([
    'top',
    'b a',
    '',
    '',
  ]);
  expect(['a', 'orphan', '', null].map((id) => ids(tree.path(id)))).toEqual([
    'top a',
    'orphan',
    '',
    '',
  ]);
});

test('a path holds the eight nearest nodes, even where parents form a loop', () => {
  const chain = Array.from({ length: 10 }, (_, depth) => node(`${depth}`, `${depth - 1}`));
  const tree = deviceTree([...chain, node('x', 'y'), node('y', 'x')]);
  expect(ids(tree.path('9'))).toBe('2 3 4 5 6 7 8 9');
  expect(tree.path('x')).toHaveLength(8);
});

test.each([
  [2000, 50_000, '2,000–50,000₮'],
  [0, 0, '0₮'],
  [2000, null, null],
])('the prices %s and %s read %s', (priceMinMnt, priceMaxMnt, label) => {
  expect(priceLabel(deviceNodeRecord.read('id', { priceMinMnt, priceMaxMnt }))).toBe(label);
});
