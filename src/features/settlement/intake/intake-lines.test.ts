import { TRANSLATORS } from '@/core/language/translate';
import { centerBuyPrices } from '@/domain/orders/prices';
import { settlementRecord } from '@/domain/settlement/records';

import {
  estimatedEntries,
  estimateMnt,
  toIntake,
  weighedEntries,
  type IntakeLine,
} from './intake-lines';
import { priceLines } from './price-lines';

const SIZES = [
  { label: 'Жийп', priceMnt: 9000, icon: undefined },
  { label: 'Ачааны', priceMnt: 9999, icon: undefined },
];
const rates = {
  tyre: { pricePerUnitMnt: 1500 },
  glass: { pricePerUnitMnt: 80 },
  paper: { pricePerUnitMnt: 200 },
};
const ownPrices = centerBuyPrices([
  {
    materialId: 'tyre',
    pricePerUnitMnt: 1200,
    variants: [{ label: 'Жийп', pricePerUnitMnt: 3000 }],
  },
  { materialId: 'paper', pricePerUnitMnt: 200, variants: [] },
  { materialId: 'film', pricePerUnitMnt: 0, variants: [] },
]);

function line(matId: string, qty: string, more?: Partial<IntakeLine>): IntakeLine {
  const looks = { name: matId, category: undefined, icon: undefined };
  return {
    material: { matId, ...looks, unit: 'kg', active: true, sizeVariants: SIZES },
    index: 0,
    on: true,
    qty,
    photo: { path: `evidence/${matId}` },
    ...more,
  };
}

test('an order fills in each material’s quantity, and leaves a missing one to be typed', () => {
  const entries = estimatedEntries([
    { materialId: 'tyre', estimatedQty: 0.1 },
    { materialId: 'glass', estimatedQty: 0 },
    { materialId: 'tyre', estimatedQty: 0.2 },
  ]);
  expect(Object.fromEntries(entries)).toEqual({
    tyre: { on: true, qty: '0.3', photo: {} },
    glass: { on: true, qty: '', photo: {} },
  });
});

test('what was weighed goes out again as it is', () => {
  const items = [
    { materialId: 'tyre', quantity: 17.4, variantLabel: 'Жийп' },
    { materialId: 'glass', quantity: 3, variantLabel: undefined },
  ];
  const evidencePhotos = ['evidence/tyre', 'evidence/glass'];
  const settlement = settlementRecord.read('last', { items, evidencePhotos });
  const lines = [...weighedEntries(settlement)].map(([matId, entry]) => line(matId, '', entry));
  expect(toIntake(lines)).toEqual({ items, evidencePhotoUrls: evidencePhotos });
});

test('each line is sent with the number its text begins with, and with its own photo', () => {
  expect(toIntake([line('tyre', '2', { variant: 'Жийп' }), line('glass', '1.2.3')])).toEqual({
    items: [
      { materialId: 'tyre', quantity: 2, variantLabel: 'Жийп' },
      { materialId: 'glass', quantity: 1.2 },
    ],
    evidencePhotoUrls: ['evidence/tyre', 'evidence/glass'],
  });
});

test.each([
  ['no line', []],
  ['an empty quantity', [line('tyre', '2'), line('glass', '')]],
  ['a zero', [line('glass', '0.0')]],
  ['a lone point', [line('glass', '.')]],
  [
    'a photo still uploading',
    [line('glass', '1', { photo: { previewUrl: 'x', uploading: true } })],
  ],
])('nothing can be sent with %s', (_, lines) => {
  expect(toIntake(lines)).toBeNull();
});

test.each([
  ['tyre', 'Жийп', 6000, 'Таны ханш 3,000₮/кг', 'Платформын ханш 1,500₮/кг'],
  ['tyre', 'Ачааны', 2400, 'Таны ханш 1,200₮/кг', 'Платформын ханш 1,500₮/кг'],
  ['paper', undefined, 400, 'Таны ханш 200₮/кг', undefined],
  ['film', undefined, 0, 'Таны ханш 0₮/кг', undefined],
  ['glass', 'Жийп', 160, 'Платформын ханш 80₮/кг', undefined],
  ['wood', undefined, 0, 'Платформын ханш —₮/кг', undefined],
])(
  'two of %s in size %s come to %d, at the price shown',
  (matId, variant, total, main, comparison) => {
    const chosen = line(matId, '2', { variant });
    expect(estimateMnt([chosen], { ownPrices, rates })).toBe(total);
    expect(priceLines(chosen, { ownPrices, rates }, TRANSLATORS.mn)).toEqual({ main, comparison });
  },
);
