import { changesOver, followed, unchanged } from './edits';

const list = (text: string) => [...text].map((id) => ({ id }));
const idsOf = (rows: readonly { id: string }[]) => rows.map(({ id }) => id).join('');

test.each([
  ['nothing changed here', 'abc', 'abc', 'cxa', 'cxa'],
  ['both added', 'ab', 'abm', 'abx', 'abmx'],
  ['two alike added here', 'a', 'a__', 'ax', 'a__x'],
  ['renamed here', 'ab', 'mb', 'ab', 'mb'],
  ['both removed', 'abc', 'ab', 'bc', 'b'],
  ['one of two alike removed', 'aba', 'ab', 'aba', 'ab'],
  ['moved here, added there', 'abc', 'cab', 'abcx', 'cabx'],
  ['added here, moved there', 'abc', 'abcm', 'cab', 'cabm'],
  ['added here, and stored by now', 'a', 'am', 'am', 'am'],
])('a list of rows, %s: %s → %s over %s is %s', (_, base, values, latest, merged) => {
  const edits = { base: { rows: list(base) }, values: { rows: list(values) } };
  expect(idsOf(changesOver({ rows: list(latest) }, edits).rows)).toBe(merged);
});

test('a row takes the fields changed here, and keeps those changed elsewhere', () => {
  const lesson = { id: 'a', title: 'A', video: '1', files: [{ id: 'f', name: 'F' }] };
  const added = { id: 'x', name: 'X' };
  const edits = { base: { rows: [lesson] }, values: { rows: [{ ...lesson, title: 'Typed' }] } };
  const latest = { rows: [{ ...lesson, video: '2', files: [...lesson.files, added] }] };
  expect(changesOver(latest, edits)).toEqual({ rows: [{ ...latest.rows[0], title: 'Typed' }] });
});

test('a row that was removed on one side is gone, though the other has changed it', () => {
  const [a, b] = [
    { id: 'a', price: 1 },
    { id: 'b', price: 1 },
  ];
  const edits = { base: { rows: [a, b] }, values: { rows: [{ ...a, price: 2 }] } };
  expect(changesOver({ rows: [{ ...b, price: 3 }] }, edits)).toEqual({ rows: [] });
});

test.each([
  [[1], [1, 2], [3], [1, 2]],
  [[], [{ uri: 'a' }], [], [{ uri: 'a' }]],
  [null, { uri: 'a' }, null, { uri: 'a' }],
])('%j → %j over %j is changed as a whole', (base, value, latest, merged) => {
  const edits = { base: { value: base }, values: { value } };
  expect(changesOver<{ value: unknown }>({ value: latest }, edits)).toEqual({ value: merged });
});

test('what a save stored stands until the live record moves, and is no change any more', () => {
  const record = { price: 1, phone: 1 };
  const follow = (edits: typeof typed, live: typeof record) =>
    followed(edits, live, (row) => ({ ...row })).values;

  const typed = { ...unchanged(record, record), values: { price: 2, phone: 1 } };
  expect(follow(typed, { price: 1, phone: 7 })).toEqual({ price: 2, phone: 7 });

  const saved = unchanged(record, typed.values);
  expect(follow(saved, { ...record })).toEqual({ price: 2, phone: 1 });
  expect(follow(saved, { price: 3, phone: 1 })).toEqual({ price: 3, phone: 1 });
});
