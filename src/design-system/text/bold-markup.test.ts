import { boldRuns } from './bold-markup';

const marked = (text: string) =>
  boldRuns(text)
    .map((run) => (run.bold ? `<${run.text}>` : run.text))
    .join('');

test.each([
  ['a **b** c', 'a <b> c'],
  ['**a** **b**', '<a> <b>'],
  ['**a\nb**', '<a\nb>'],
  ['***a***', '*<a>*'],
  ['a **b** c **d', 'a <b> c **d'],
  ['****', '****'],
  ['**a*b**', '**a*b**'],
])('%j reads as %j', (text, expected) => {
  expect(marked(text)).toBe(expected);
});
