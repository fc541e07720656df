import { recordWrites } from '@/admin/kit';
import { useLiveQuery } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { byOrderThenTitle } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';

import { campaignRecord } from './records';

export function useCampaigns() {
  const { rows, ...status } = useLiveQuery(campaignRecord, { from: ['pushCampaigns'] });
  return { rows: useSorted(rows, byOrderThenTitle), ...status };
}

export const campaignWrites = recordWrites((id) =>
  fetchDoc(campaignRecord, ['pushCampaigns', id], { confirmed: true }),
);
