import { ratesByMaterial } from '@/domain/materials/records';

import { buyHintLabel, emptyRow, materialsToSell, rowTotal, type SellRow } from './sell-rows';

const rates = ratesByMaterial([
  { rateId: 'a', materialId: 'plastic', pricePerUnitMnt: 1200 },
  { rateId: 'b', materialId: 'rubble', pricePerUnitMnt: -5 },
]);
const NO_RATE = 'Ханш хараахан заагаагүй материал';

const row = (materialId: string, qty: string, more?: Partial<SellRow>): SellRow => ({
  ...emptyRow(0),
  materialId,
  qty,
  ...more,
});

test.each([
  ['plastic', '12', 'Жишиг ханш: 1,200₮/кг', '14,400₮'],
  ['plastic', '0.3333', 'Жишиг ханш: 1,200₮/кг', '400₮'],
  ['plastic', '.', 'Жишиг ханш: 1,200₮/кг', '—'],
  ['rubble', '2', NO_RATE, '—'],
  ['constructor', '2', NO_RATE, '—'],
  ['', '2', NO_RATE, '—'],
])('"%s" × "%s" reads "%s" and %s', (materialId, qty, hint, total) => {
  expect(buyHintLabel(row(materialId, qty), rates, (text) => text)).toBe(hint);
  expect(rowTotal(row(materialId, qty), rates)).toBe(total);
});

test('only complete rows are sent, in order and at the current rate', () => {
  const rows = [
    row('plastic', '2.5.1', { photoPath: 'https://files/a.png', photoPreview: 'file:///a.png' }),
    row('plastic', '0'),
    row('', '4'),
    row('rubble', '3', { unit: 'tn' }),
    row('plastic', '1'),
  ];
  const plastic = { materialId: 'plastic', unit: 'kg', askingPriceMnt: 1200 };

  expect(materialsToSell(rows, rates)).toEqual([
    { ...plastic, estimatedQty: 2.5, photoPath: 'https://files/a.png' },
    { materialId: 'rubble', estimatedQty: 3, unit: 'tn', askingPriceMnt: 0 },
    { ...plastic, estimatedQty: 1 },
  ]);
});

test('nothing is sent without a complete row, or while any row uploads', () => {
  const uploading = row('', '', { uploading: 'file:///b.png' });
  expect(materialsToSell([row('plastic', ''), row('', '4')], rates)).toBeNull();
  expect(materialsToSell([row('plastic', '1'), uploading], rates)).toBeNull();
});
