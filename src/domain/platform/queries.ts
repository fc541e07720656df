import { useLiveDoc } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';

import { DEFAULT_LANDING_STATS, landingStatsRecord, type LandingStats } from './records';

const PATH = ['public', 'landingStats'];

/**
 * The platform's public settings. `stats` is always whole: what is not known takes its default, so
 * name no price or limit from it before the read has loaded.
 */
export function useLandingStats() {
  const { data, ...status } = useLiveDoc(landingStatsRecord, PATH);
  return { stats: data ?? DEFAULT_LANDING_STATS, ...status };
}

/** For a decision that must wait for the settings; missing or unreadable still means the defaults. */
export async function fetchLandingStats(): Promise<LandingStats> {
  return (await fetchDoc(landingStatsRecord, PATH).catch(() => null)) ?? DEFAULT_LANDING_STATS;
}
