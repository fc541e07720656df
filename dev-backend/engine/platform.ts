import type { CollectedTotals } from '@/admin/console/dashboard/records';
import { landingStatsRecord, type LandingStats } from '@/domain/platform/records';

import { collection, type Stored } from './collection';

type Totals = Partial<Stored<CollectedTotals, 'id'>>;

const published = collection<Totals>('public');

/** The platform's settings exactly as the app reads them, defaults filled in. */
export function landingStats(): LandingStats {
  return landingStatsRecord.read('landingStats', published.get('landingStats') ?? {});
}

/** Adds to one of the platform's running totals. */
export function addToCollected(total: keyof Totals, amount: number): void {
  published.upsert('landingStats', {
    [total]: (published.get('landingStats')?.[total] ?? 0) + amount,
  });
}
