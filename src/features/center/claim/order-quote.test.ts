import { materialRecord } from '@/domain/materials/records';
import { centerBuyPrices } from '@/domain/orders/prices';

import { quoteOrder } from './order-quote';

const tyre = materialRecord.read('tyre', { name: 'Дугуй', unit: 'piece' });

const PRICES = {
  materials: [tyre],
  rates: { tyre: { pricePerUnitMnt: 1500 }, paper: { pricePerUnitMnt: 333 } },
  ownPrices: centerBuyPrices([
    {
      materialId: 'tyre',
      pricePerUnitMnt: 1000,
      variants: [{ label: 'Жийп', pricePerUnitMnt: 3000 }],
    },
  ]),
};

test('each line takes the best-known price, and the sums add the rounded lines', () => {
  const quote = quoteOrder(
    [
      { materialId: 'tyre', estimatedQty: 2, variantLabel: 'Жийп' },
      { materialId: 'tyre', estimatedQty: 1, variantLabel: 'Ачааны машин' },
      { materialId: 'paper', estimatedQty: 2.5 },
      { materialId: 'paper', estimatedQty: 0.5 },
      { materialId: 'gone', estimatedQty: 9 },
    ],
    PRICES,
  );

  expect(quote).toMatchObject({
    lines: [
      { name: 'Дугуй', unit: 'piece', own: true, price: 3000, total: 6000 },
      { own: true, price: 1000, total: 1000 },
      { own: false, price: 333, total: 833 },
      { own: false, price: 333, total: 167 },
      { name: 'gone', unit: 'kg', own: false, price: 0, total: 0 },
    ],
    payable: 8000,
    platformValue: 5500,
    unlisted: 3,
  });
});
