import { TRANSLATORS } from '@/core/language/translate';
import { rateCardRecord } from '@/domain/materials/records';

import { sharedIconLines } from './material-rules';
import { currentThenNewest, periodText } from './rate-rules';
import { storedMaterialRecord } from './records';
import { EMPTY_SIZE, sizeRowsOf, sizesProblem, variantsOf } from './size-rows';

const rowsOf = (...sizeVariants: object[]) =>
  sizeRowsOf(storedMaterialRecord.read('tyre', { sizeVariants }));

test('a stored size without a price is kept, and stops the save until it has one', () => {
  const rows = rowsOf({ label: 'S', priceMnt: 500 }, { label: 'L', priceMnt: 'ask' });
  expect(sizesProblem(rows)).toBe('Үнэ буруу байна.');
  expect(sizesProblem(rows.map((row) => ({ ...row, price: '900' })))).toBeNull();
});

test('sizes are saved trimmed, with an empty price as 0 and without unnamed rows', () => {
  const rows = rowsOf({ label: ' S ', priceMnt: 5, icon: '🛞' }, { label: ' ' });
  expect(variantsOf([...rows, EMPTY_SIZE, { ...EMPTY_SIZE, id: 'S' }])).toStrictEqual([
    { label: 'S', priceMnt: 5, icon: '🛞' },
    { label: 'S', priceMnt: 0 },
  ]);
});

test('materials share an icon whether it is inferred or chosen', () => {
  const materials = [
    { name: 'Цаас' },
    { name: 'Сонин', icon: '📄' },
    { name: 'Шил' },
    { name: 'Сэтгүүл', icon: 'Newspaper' },
  ];
  expect(sharedIconLines(materials)).toEqual(['Newspaper  Цаас · Сэтгүүл']);
});

test('the history begins with the current card, then runs from the newest', () => {
  const march = (day: number) => new Date(2026, 2, day);
  const cards = [
    { effectiveTo: march(1) },
    { effectiveFrom: march(2), effectiveTo: march(5) },
    { effectiveFrom: march(1), effectiveTo: null },
    { effectiveFrom: march(5), effectiveTo: march(9) },
  ].map((card) => rateCardRecord.read('id', card));

  expect(cards.sort(currentThenNewest).map((card) => periodText(card, TRANSLATORS.en))).toEqual([
    '2026.3.1 → now',
    '2026.3.5 → 2026.3.9',
    '2026.3.2 → 2026.3.5',
    '— → 2026.3.1',
  ]);
});
