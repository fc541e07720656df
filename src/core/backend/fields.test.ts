import * as v from 'valibot';

import { field, readStoredRows, record } from './fields';

const sample = record('id', {
  id: field.text(),
  name: field.text('?'),
  total: field.number(),
  open: field.flag(true),
  at: field.maybeDate(),
  lines: field.list(v.object({ key: v.string(), qty: field.number() })),
  prices: field.table(v.number()),
  contact: field.map({ phone: field.maybeText() }),
});

const FALLBACKS = { id: 'a', name: '?', total: 0, open: true, lines: [], prices: {}, contact: {} };

test.each([
  ['missing', undefined],
  ['null', null],
  ['not a number', NaN],
])('fields that are %s fall back', (_, value) => {
  const data = Object.fromEntries([...Object.keys(FALLBACKS), 'at'].map((key) => [key, value]));
  expect(sample.read('a', value === undefined ? {} : data)).toEqual(FALLBACKS);
});

test('one bad item does not cost a list or a table its good ones', () => {
  const { lines, prices } = sample.read('a', {
    lines: [null, { key: 'glass', qty: '3' }, { qty: 1 }],
    prices: { '1m': 5, '3m': 'free' },
  });
  expect(lines).toEqual([{ key: 'glass', qty: 0 }]);
  expect(prices).toEqual({ '1m': 5 });
});

test('a record survives the offline cache, and a corrupt entry yields no rows', () => {
  const row = sample.read('a', { at: { seconds: 1_700_000_000, nanoseconds: 5e8 }, total: 7 });
  expect(row.at).toEqual(new Date(1_700_000_000_500));
  expect(readStoredRows(sample, JSON.parse(JSON.stringify([row, 4, null, {}])))).toEqual([row]);
  expect(readStoredRows(sample, 'rubbish')).toEqual([]);
});
