import { ageText, dayBucket, groupByBucket } from './feed-times';

const NOW = new Date('2025-03-15T12:00').getTime();

test.each([
  ['2025-03-15T00:00', 'Өнөөдөр'],
  ['2025-03-14T23:59', 'Өчигдөр'],
  ['2025-03-14T00:00', 'Өчигдөр'],
  ['2025-03-13T23:59', 'Энэ долоо хоногт'],
  ['2025-03-08T00:00', 'Энэ долоо хоногт'],
  ['2025-03-07T23:59', 'Өмнөх'],
])('%s is filed under "%s"', (time, label) => {
  expect(dayBucket(new Date(time), NOW)).toBe(label);
});

test('only neighbouring rows share a group', () => {
  const today = { createdAt: new Date(NOW) };
  const groups = groupByBucket([today, today, {}, today], NOW);
  expect(groups.map(({ label, rows }) => `${label} ${rows.length}`)).toEqual([
    'Өнөөдөр 2',
    'Өмнөх 1',
    'Өнөөдөр 1',
  ]);
});

test.each([
  [-30, 'саяхан'],
  [59, 'саяхан'],
  [60, '1 мин'],
  [3_599, '59 мин'],
  [7_200, '2 цаг'],
  [604_799, '6 өдөр'],
  [604_800, '3 сар 8'],
])('%d seconds ago reads "%s"', (seconds, text) => {
  expect(ageText(new Date(NOW - seconds * 1000), NOW)).toBe(text);
});
