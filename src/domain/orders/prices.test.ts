import { userProfileRecord } from '@/core/identity/account';

import {
  centerBuyPrices,
  centerKnowsAnyPrice,
  effectiveCenterPriceMnt,
  NO_PRICES,
  orderValueForCenter,
  platformVariantPrices,
} from './prices';

const pricesOf = (...buyList: object[]) =>
  centerBuyPrices(userProfileRecord.read('c', { profile: { buyList } }).profile.buyList);

const PLATFORM_SIZES = platformVariantPrices([
  {
    matId: 'tyre',
    sizeVariants: [
      { label: 'Жийп ', priceMnt: 2500 },
      { label: ' ', priceMnt: 9 },
    ],
  },
]);
const OWN_SIZE = [{ label: 'Жийп', pricePerUnitMnt: 3000 }];

test.each<[string, object, string | undefined, number]>([
  [
    "the point's size price comes first",
    { pricePerUnitMnt: 1700, variants: OWN_SIZE },
    ' Жийп',
    3000,
  ],
  ["its material price beats the platform's size price", { pricePerUnitMnt: 1700 }, 'Жийп', 1700],
  ['its price of 0 is a price', { pricePerUnitMnt: 0 }, 'Жийп', 0],
  [
    "an unreadable price leaves the platform's size price",
    { pricePerUnitMnt: '1700' },
    'Жийп',
    2500,
  ],
  ['sizes count without a material price', { variants: OWN_SIZE }, 'Жийп', 3000],
  ['a line without a size ignores size prices', { variants: OWN_SIZE }, undefined, 1500],
  ['a blank size is no size', { variants: [{ label: ' ', pricePerUnitMnt: 9 }] }, '  ', 1500],
  ["an unknown size costs the platform's material price", {}, 'Трактор', 1500],
])('%s', (_, entry, size, price) => {
  const own = pricesOf({ materialId: 'tyre', ...entry });
  expect(effectiveCenterPriceMnt('tyre', own, 1500, size, PLATFORM_SIZES)).toBe(price);
});

test("an order is worth its rows' sum, unrounded", () => {
  const rates = { tyre: { pricePerUnitMnt: 1500 }, glass: { pricePerUnitMnt: 101 } };
  const rows = [
    { materialId: 'tyre', estimatedQty: 2, variantLabel: 'Жийп' },
    { materialId: 'glass', estimatedQty: 0.5 },
    { materialId: 'constructor', estimatedQty: 7 },
  ];
  expect(orderValueForCenter(rows, rates, NO_PRICES)).toBe(3050.5);
  expect(orderValueForCenter(rows, rates, NO_PRICES, PLATFORM_SIZES)).toBe(5050.5);
});

test('a size price alone does not make a material priced', () => {
  const rows = [{ materialId: 'tyre' }];
  expect(centerKnowsAnyPrice(rows, {}, pricesOf({ materialId: 'tyre', variants: OWN_SIZE }))).toBe(
    false,
  );
  expect(centerKnowsAnyPrice(rows, {}, pricesOf({ materialId: 'tyre', pricePerUnitMnt: 0 }))).toBe(
    true,
  );
  expect(centerKnowsAnyPrice(rows, { tyre: { pricePerUnitMnt: 1 } }, NO_PRICES)).toBe(true);
});
