import { DAY_MS } from '@/core/format/calendar';
import { landingStatsRecord } from '@/domain/platform/records';

import { isPlanActive } from './active-plan';

const NOW = Date.UTC(2026, 5, 15);

test.each([
  ['active', 1, undefined, true],
  ['active', 0, undefined, false],
  ['active', -1, undefined, false],
  ['active', undefined, undefined, false],
  ['grace', -2, undefined, true],
  ['grace', -3, undefined, false],
  ['grace', -4, 5, true],
  ['grace', -4, '5', false],
  ['grace', 1, -2, true],
  ['pending_payment', 30, undefined, false],
  ['cancelled', 30, undefined, false],
  ['expired', 30, undefined, false],
] as const)('%s, ending in %s days, grace setting %j: %s', (status, days, setting, active) => {
  const expiresAt = days === undefined ? undefined : new Date(NOW + days * DAY_MS);
  const stats = landingStatsRecord.read('landingStats', { subscriptionGraceDays: setting });
  expect(isPlanActive({ status, expiresAt }, stats.subscriptionGraceDays, NOW)).toBe(active);
});
