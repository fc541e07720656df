import { NO_CONNECTION, NoAnswer } from '@/core/backend/failure';

import {
  afterFailure,
  BLANK_DRAFT,
  draftItems,
  entryCash,
  parseRequestLines,
  recordedLine,
  recordOf,
  type Attempt,
} from './handin-draft';
import { childHandinRecord } from './records';
import { checkRegistration } from './registration';

const item = (itemId: string, priceMinMnt = 150, priceMaxMnt = priceMinMnt) => ({
  itemId,
  name: itemId,
  unit: 'kg',
  priceMinMnt,
  priceMaxMnt,
});

test.each([
  [undefined, []],
  ['{"itemId":"a","qty":1}', []],
  ['[{"itemId"', []],
  [
    '[null,7,{"qty":1},{"itemId":"b","qty":"2"},{"itemId":"c","qty":1e999},{"itemId":"a","qty":1}]',
    ['a'],
  ],
  ['[{"itemId":"a","qty":1},{"itemId":"a","qty":2}]', ['a']],
])('the link’s lines %s give %j', (json, itemIds) => {
  expect(parseRequestLines(json).map((line) => line.itemId)).toEqual(itemIds);
});

test('a request puts its own priced lines first, then the items that it names in their order', () => {
  const requested = parseRequestLines(
    JSON.stringify([
      { itemId: 'c', qty: 1, priceMinMnt: 1, priceMaxMnt: 1 },
      { itemId: 'unpriced', qty: 1, priceMinMnt: 500, priceMaxMnt: null },
      { itemId: 'dev_phone', qty: 1, priceMinMnt: 0, priceMaxMnt: 900 },
      { itemId: 'b', qty: 1 },
    ]),
  );
  const shown = draftItems([item('a'), item('b'), item('c')], requested);
  expect(shown.map(({ itemId, priceMaxMnt }) => [itemId, priceMaxMnt])).toEqual([
    ['dev_phone', 900],
    ['b', 150],
    ['c', 150],
    ['a', 150],
  ]);
});

test.each([
  ['fixed', item('a'), '2.505', '999', { itemId: 'a', qty: 2.505 }, 376],
  ['range', item('a', 100, 500), '3', '700', { itemId: 'a', qty: 3, amountMnt: 700 }, 700],
  ['range, no cash', item('a', 100, 500), '3', '', { itemId: 'a', qty: 3, amountMnt: 0 }, 0],
  ['cash left behind', item('a', 100, 500), '0', '700', undefined, 0],
  ['no number', item('a'), '1.2.3', '', undefined, 0],
])('an entry gives its line and its cash: %s', (_, priced, qty, amount, line, cash) => {
  expect(recordedLine(priced, { qty, amount })).toStrictEqual(line);
  expect(entryCash(priced, { qty, amount })).toBe(cash);
});

const first: Attempt = {
  clientRef: 'first',
  handin: { sessionId: 's', childUid: 'pupil', lines: [{ itemId: 'a', qty: 2.5 }] },
  since: Date.parse('2026-05-04T10:00:00Z'),
};
const refusal = Object.assign(new Error('Дүн буруу.'), { code: 'functions/invalid-argument' });
const sent = { draft: BLANK_DRAFT, items: [] };

test.each([
  ['no answer', [new NoAnswer()], sent],
  ['no answer, then no connection', [new NoAnswer(), new Error(NO_CONNECTION)], sent],
  ['no answer, then a refusal', [new NoAnswer(), refusal], undefined],
  ['a refusal', [refusal], undefined],
  ['no connection', [new Error(NO_CONNECTION)], undefined],
])(
  'after %s, a hand-in keeps its reference, and is locked while unanswered',
  (_, failures, unanswered) => {
    const attempt = failures.reduce((held, failure) => afterFailure(held, sent, failure), first);
    expect(attempt).toEqual({ ...first, unanswered });
  },
);

test.each([
  ['10:00:01', 'pupil', [2.5], true],
  ['09:50:00', 'pupil', [2.5], false],
  ['10:00:01', 'classmate', [2.5], false],
  ['10:00:01', 'pupil', [2], false],
  ['10:00:01', 'pupil', [2.5, 1], false],
])('a record of %s for the %s with %j tells that a hand-in was recorded: %s', (...row) => {
  const [time, childUid, quantities, isRecorded] = row;
  const record = childHandinRecord.read('handin', {
    createdAt: new Date(`2026-05-04T${time}Z`),
    childUid,
    lines: quantities.map((qty) => ({ qty })),
  });
  expect(recordOf(first, [record])).toBe(isRecorded ? record : undefined);
});

test('a registration needs a name and an age from 5 to 19', () => {
  const faultOf = (name: string, age: string) =>
    checkRegistration({ name, age, className: '' }).fault;
  expect(faultOf('  ', '')).toBe('name');
  expect(['', '4', '5', '19', '20'].filter((age) => !faultOf('Бат', age))).toEqual(['5', '19']);
});
