import type { CollectedTotals } from '@/admin/console/dashboard/records';
import { landingStatsRecord, type LandingStats } from '@/domain/platform/records';

import { collection, type Stored } from './collection';

type Totals = Partial<Stored<CollectedTotals, 'id'>>;
type Published = Partial<Stored<LandingStats, 'id'>> & Totals;

const published = collection<Published>('public');

/** The platform's settings exactly as the app reads them, defaults filled in. */
export function landingStats(): LandingStats {
  return landingStatsRecord.read('landingStats', published.get('landingStats') ?? {});
}

/** Changes top-level fields of `public/landingStats`. */
export function publish(patch: Published): void {
  if (published.get('landingStats')) published.update('landingStats', patch);
  else published.set('landingStats', patch);
}

/** Adds to one of the platform's running totals. */
export function addToCollected(total: keyof Totals, amount: number): void {
  publish({ [total]: (published.get('landingStats')?.[total] ?? 0) + amount });
}
