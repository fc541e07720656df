import { productRecord } from '@/domain/shop/records';

import { visibleProducts } from './visible-products';

const products = [
  productRecord.read('bags', { name: 'Уут', description: 'Шил хийнэ', categoryId: 'sorting' }),
  productRecord.read('cup', { name: 'Шилэн аяга', categoryId: 'daily' }),
  productRecord.read('pen', { name: 'Үзэг' }),
];

test.each([
  [null, '   ', ['bags', 'cup', 'pen']],
  [null, '  ШИЛ ', ['bags', 'cup']],
  ['daily', 'шил', ['cup']],
  ['sorting', '', ['bags']],
  [null, 'узэг', []],
  [null, 'daily', []],
])('category %p and search %p show %p', (categoryId, search, ids) => {
  expect(visibleProducts(products, categoryId, search).map((row) => row.productId)).toEqual(ids);
});
