import { stageOf, technicalLine } from './feedback-rules';

test.each([
  ['new', 'coral', ['in_progress', 'resolved']],
  ['in_progress', 'blue', ['resolved']],
  ['resolved', 'green', ['in_progress', 'new']],
  ['archived', 'coral', ['in_progress', 'resolved']],
])('a "%s" report is %s and can move to %j', (status, tone, targets) => {
  expect(stageOf(status)).toMatchObject({ tone, moves: targets.map((to) => ({ to })) });
});

test.each([
  [{ platform: 'android', appVersion: '1.2.0', screen: '/wallet' }, 'android · v1.2.0 · /wallet'],
  [{ appVersion: '1.2.0' }, 'v1.2.0'],
  [{ screen: '/wallet' }, ''],
])('the technical line of %j is "%s"', (report, line) => {
  expect(technicalLine(report)).toBe(line);
});
