import { landingStatsRecord } from '@/domain/platform/records';

import { planOptions, type PlanAudience } from './plan-catalogue';

const options = (audience: PlanAudience, fields: object) =>
  planOptions(audience, landingStatsRecord.read('landingStats', fields));

test.each([
  ['business', {}, [20_000, 30_000, 50_000, 100_000, 100]],
  ['household', { packagePrices: { '1m': 9 } }, [1000, 2500, 4500, 8000, 100]],
  ['household', { regularPlanPrices: { '1m': 1500, '6m': 0 } }, [1500, 2500, 0, 8000, 100]],
  [
    'business',
    { packagePrices: { '3m': '1', '12m': 90_000, test: 5 } },
    [20_000, 30_000, 50_000, 90_000, 100],
  ],
  ['business', { testPlanEnabled: false }, [20_000, 30_000, 50_000, 100_000]],
] as const)('%s prices with %j', (audience, fields, prices) => {
  expect(options(audience, fields).map(({ priceMnt }) => priceMnt)).toEqual(prices);
});

test('the monthly figure is rounded to whole tögrög', () => {
  const monthly = options('business', {}).map(({ monthlyMnt }) => monthlyMnt);
  expect(monthly).toEqual([20_000, 10_000, 8333, 8333, 100]);
});
