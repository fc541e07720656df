import { materialRecord } from '@/domain/materials/records';

import { buyListOf, isFullyPriced, buyListSelection } from './selection';

const sizeVariants = ['S', 'M', 'L'].map((label) => ({ label, priceMnt: 1 }));
const CATALOGUE = [materialRecord.read('paper', {}), materialRecord.read('tyre', { sizeVariants })];
const size = (label: string, pricePerUnitMnt: number) => ({ label, pricePerUnitMnt });

test('saves in the catalogue’s order, keeping zeros and dropping what the catalogue has lost', () => {
  const selection = buyListSelection([
    { materialId: 'gone', pricePerUnitMnt: 5 },
    {
      materialId: 'tyre',
      pricePerUnitMnt: 800,
      variants: [size('L', 800), size('XL', 9), size('S', 0)],
    },
    { materialId: 'paper', pricePerUnitMnt: 0 },
  ]);
  expect(buyListOf(selection, CATALOGUE)).toStrictEqual([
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
  const selection = new Map([[materialId, { on, price, variants: new Map<string, string>() }]]);
  expect(isFullyPriced(selection, CATALOGUE)).toBe(valid);
});
