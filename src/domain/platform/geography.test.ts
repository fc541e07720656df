import { AIMAGS, CAPITAL, khoroosFor, SOUM_OTHER, soumsFor } from './geography';

test('every aimag but the capital has soums, and each list ends in "other"', () => {
  const bare = AIMAGS.filter(({ key }) => soumsFor(key).length === 1);
  expect(bare).toEqual([CAPITAL]);
  expect(soumsFor('ORH')).toEqual(['Баян-Өндөр', 'Жаргалант', SOUM_OTHER]);
  expect(soumsFor('constructor')).toEqual([SOUM_OTHER]);
});

test('khoroos are counted from 1, for districts only', () => {
  expect(['BHR', 'UB', undefined].map(khoroosFor)).toEqual([[1, 2], [], []]);
});
