import { settlementRecord } from '@/domain/settlement/records';

import { figuresSince, periodStart, type Period } from './figures';

test.each<[Period, number, number]>([
  ['week', 17, 11],
  ['week', 18, 18],
  ['month', 17, 1],
])('the %s of March %d, 2024 began on day %d', (period, day, first) => {
  expect(periodStart(period, new Date(2024, 2, day, 15))).toEqual(new Date(2024, 2, first));
});

test('counts what was completed from the start on, and every scored rating', () => {
  const start = new Date(2024, 2, 1);
  const before = new Date(start.getTime() - 1);
  const items = [
    { materialId: 'paper', unit: 'kg', quantity: 2.5 },
    { materialId: 'tyre', unit: 'piece', quantity: 4 },
  ];
  const charge = (status: string, completedAt: Date) => ({
    chargeId: '',
    status,
    completedAt,
    amountMnt: 700,
  });

  const figures = figuresSince(start, {
    settlements: [start, start, before, undefined].map((completedAt) => ({
      ...settlementRecord.read('', { items }),
      completedAt,
    })),
    charges: [charge('completed', start), charge('completed', before), charge('expired', start)],
    ratings: [4, 4, 4, 5, undefined].map((score) => ({ ratingId: '', score })),
  });

  expect(figures).toEqual({
    spentMnt: 700,
    kgCollected: 5,
    byMaterial: new Map(Object.entries({ paper: 5, tyre: 8 })),
    ordersCompleted: 2,
    avgRating: 4.25,
    ratingCount: 4,
  });
});
