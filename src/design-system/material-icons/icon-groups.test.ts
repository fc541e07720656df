import { searchIconGroups } from './icon-groups';

test('a blank query gives the whole catalogue in its groups', () => {
  expect(searchIconGroups(' ').map(({ keys }) => keys.length)).toEqual([
    12, 16, 11, 17, 22, 9, 11, 12, 6, 13, 10, 20, 12, 12,
  ]);
});

test.each([
  [' ШИЛ ', 16, 'GlassWater'],
  ['battery', 6, 'Battery'],
  ['картон', 1, 'Package'],
  ['pet', 1, 'Pipette'],
  ['container сав', 1, 'Container'],
  ['no such', 0, undefined],
])('"%s" finds %i, from %s', (query, count, first) => {
  const keys = searchIconGroups(query).flatMap((group) => group.keys);
  expect([keys.length, keys[0]]).toEqual([count, first]);
});
