import { fetchRecord } from '@/core/backend/read-once';
import { landingStatsRecord } from '@/domain/platform/records';

/** An audience's intro as the server has it. */
export async function fetchIntro(audience: string) {
  const stats = await fetchRecord(landingStatsRecord, ['public', 'landingStats']);
  return stats?.introMedia[audience];
}
