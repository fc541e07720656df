import { landingStatsRecord, type LandingStats } from '@/domain/platform/records';

import { collection, type Stored } from './collection';

const published = collection<Partial<Stored<LandingStats, 'id'>>>('public');

/** The platform's settings exactly as the app reads them, defaults filled in. */
export function landingStats(): LandingStats {
  return landingStatsRecord.read('landingStats', published.get('landingStats') ?? {});
}

/** Changes top-level fields of `public/landingStats`. */
export function publish(patch: Partial<Stored<LandingStats, 'id'>>): void {
  if (published.get('landingStats')) published.update('landingStats', patch);
  else published.set('landingStats', patch);
}
