import { materialRecord, ratesByMaterial } from '@/domain/materials/records';
import { childItemRecord } from '@/domain/school/records';

import { BLANK_ITEM, itemOf, itemProblem, materialOffers } from './item-rules';

const WRONG_RANGE = 'Үнийн хүрээ буруу байна.';

test.each([
  ['500', '', 500, null],
  ['500', '0', 500, null],
  ['500', '900', 900, null],
  ['500', '200', 200, WRONG_RANGE],
  ['', '200', 200, WRONG_RANGE],
])(
  'prices %j to %j end at %d, with the objection %j',
  (priceMinMnt, priceMaxMnt, most, problem) => {
    const item = itemOf({ ...BLANK_ITEM, name: 'Утас', priceMinMnt, priceMaxMnt });
    expect([item.priceMaxMnt, itemProblem(item)]).toEqual([most, problem]);
  },
);

test('active materials that are weighed or counted are offered, included only through an item', () => {
  const materials = [
    materialRecord.read('glass', { name: 'Шил' }),
    materialRecord.read('tyre', { name: 'Дугуй', unit: 'piece' }),
    materialRecord.read('copper', { name: 'Зэс' }),
    materialRecord.read('wood', { name: 'Мод', unit: 'm3' }),
    materialRecord.read('textile', { name: 'Даавуу', active: false }),
  ];
  const items = [
    childItemRecord.read('mat_glass', { active: false }),
    childItemRecord.read('mat_copper', { included: false }),
  ];

  expect(materialOffers({ materials, rates: ratesByMaterial([]) }, items)).toMatchObject([
    { material: { matId: 'tyre' }, included: false },
    { material: { matId: 'copper' }, included: false },
    { material: { matId: 'glass' }, included: true, open: false },
  ]);
});
