import { staffCollection } from '@/admin/kit';
import { byOrderThenTitle } from '@/core/format/collator';

import { campaignRecord } from './records';

export const useCampaigns = staffCollection(campaignRecord, 'pushCampaigns', byOrderThenTitle);
