import { materialRecord } from '@/domain/materials/records';

import { buyListOf, choicesOf, isFullyPriced } from './selection';

const sizeVariants = ['S', 'M', 'L'].map((label) => ({ label, priceMnt: 1 }));
const CATALOGUE = [materialRecord.read('paper', {}), materialRecord.read('tyre', { sizeVariants })];
const size = (label: string, pricePerUnitMnt: number) => ({ label, pricePerUnitMnt });

test('saves in the catalogue’s order, keeping zeros and dropping what the catalogue has lost', () => {
  const choices = choicesOf([
    { materialId: 'gone', pricePerUnitMnt: 5 },
    {
      materialId: 'tyre',
      pricePerUnitMnt: 800,
      variants: [size('L', 800), size('XL', 9), size('S', 0)],
    },
    { materialId: 'paper', pricePerUnitMnt: 0 },
  ]);
  expect(buyListOf(choices, CATALOGUE)).toStrictEqual([
    { materialId: 'paper', pricePerUnitMnt: 0 },
    { materialId: 'tyre', pricePerUnitMnt: 800, variants: [size('S', 0), size('L', 800)] },
  ]);
});

test.each([
  ['paper', true, '', false],
  ['paper', true, '0', true],
  ['paper', false, '', true],
  ['gone', true, '', true],
])('%s, ticked: %s, priced "%s", may be saved: %s', (materialId, on, price, valid) => {
  const choices = [{ id: materialId, on, price, sizes: [] }];
  expect(isFullyPriced(choices, CATALOGUE)).toBe(valid);
});
