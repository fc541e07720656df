import { landingStatsRecord } from '@/domain/platform/records';

import { splitPayment } from './points';

const published = (fields: object) => landingStatsRecord.read('landingStats', fields);
const share = (maxPointsRedemptionPercent: unknown) => ({ maxPointsRedemptionPercent });
const worth = (pointsRedemptionValueMnt: unknown) => ({ pointsRedemptionValueMnt });

test.each([
  ['the balance limits it', 10_000, 3000, {}, 3000, 7000],
  ['the price limits it', 10_000, 20_000, {}, 10_000, 0],
  ['the share rounds down', 10_001, 99_999, share(50), 5000, 5001],
  ['a point is never split', 10_005, 99_999, worth(10), 1000, 5],
  ['share and worth together', 500, 300, { ...share(50), ...worth(2) }, 125, 250],
  ['a share above 100 pays no more than the price', 1000, 9000, share(150), 1000, 0],
  ['a negative share pays nothing', 1000, 9000, share(-5), 0, 1000],
  ['a share stored as text is ignored', 1000, 9000, share('50'), 1000, 0],
  ['a worth of 0 counts as 1', 1000, 400, worth(0), 400, 600],
  ['points are switched off', 1000, 9000, { pointsEnabled: false }, 0, 1000],
  ['it is free', 0, 9000, {}, 0, 0],
])('paying with points: %s', (_, price, balance, fields, pointsToRedeem, dueMnt) => {
  expect(splitPayment(price, balance, 'points', published(fields))).toMatchObject({
    pointsToRedeem,
    discountMnt: price - dueMnt,
    dueMnt,
  });
});

test('paying with money spends nothing, but still tells what points could do', () => {
  expect(splitPayment(1000, 400, 'money', published({}))).toEqual({
    maxRedeemable: 400,
    pointsToRedeem: 0,
    discountMnt: 0,
    dueMnt: 1000,
  });
});
