import { materialRecord } from '@/domain/materials/records';
import { pickupOrderRecord } from '@/domain/orders/records';

import { calculateRouteTotals, formatDuration } from './route-totals';

const materials = ['glass', 'paper', 'film', 'tyre'].map((id) =>
  materialRecord.read(id, { unit: id === 'tyre' ? 'piece' : 'kg' }),
);
const rates = {
  glass: { pricePerUnitMnt: 100 },
  paper: { pricePerUnitMnt: 200 },
  tyre: { pricePerUnitMnt: 1500 },
};
const ownPrices = new Map([
  ['paper', 0],
  ['tyre\0Жийп', 9000],
]);

const row = (materialId: string, estimatedQty: number, variantLabel?: string) => ({
  materials: [{ materialId, estimatedQty, variantLabel }],
});
const haul = (wasteAmountValue: unknown, wasteAmountUnit?: string) => ({
  orderKind: 'haul',
  wasteAmountValue,
  wasteAmountUnit,
});

test.each<[string, object[], number, number]>([
  ['no orders', [], 0, 0],
  ["the platform's price, unrounded", [row('glass', 1.255)], 1.255, 125.5],
  ['an own price of 0', [row('paper', 10)], 10, 0],
  ['no price at all', [row('film', 4)], 4, 0],
  ['pieces, whose size plays no part', [row('tyre', 2, 'Жийп')], 0, 3000],
  ['a haul in kilograms beside an order', [haul(300, 'kg'), row('glass', 5)], 305, 500],
  ['hauls that cannot be weighed', [haul(2, 'tn'), haul('300', 'kg'), haul(7)], 0, 0],
])('%s', (_, stored, kg, valueMnt) => {
  const orders = stored.map((order) => pickupOrderRecord.read('id', order));
  expect(calculateRouteTotals(orders, { materials, rates, ownPrices })).toEqual({
    totalEstimatedKg: kg,
    totalEstimatedValueMnt: expect.closeTo(valueMnt),
  });
});

test('hours are shown from sixty minutes on', () => {
  expect([0, 59, 60, 135].map(formatDuration)).toEqual(['0мин', '59мин', '1ц 0мин', '2ц 15мин']);
});
