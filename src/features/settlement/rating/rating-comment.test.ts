import { ratingComment } from './rating-comment';

test.each([
  [['careful', 'polite'], '  Баярлалаа \n', 'Эелдэг, Болгоомжтой — Баярлалаа'],
  [['onTime'], '', 'Цагтаа ирсэн'],
  [[], 'Баярлалаа', 'Баярлалаа'],
  [[], '   ', undefined],
] as const)('%j with the note %j is sent as %j', (chosen, note, comment) => {
  expect(ratingComment(chosen, note)).toBe(comment);
});
