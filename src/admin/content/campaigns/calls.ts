import { serverFunction } from '@/core/backend/server-function';

import type { CampaignSchedule } from './records';

/** Without an id it creates a campaign; without a schedule it keeps the stored one. */
export const adminUpsertPushCampaign = serverFunction<{
  campaignId?: string;
  title: string;
  body: string;
  audience: string;
  active: boolean;
  schedule?: CampaignSchedule;
}>('adminUpsertPushCampaign');

export const adminDeletePushCampaign = serverFunction<{ campaignId: string }>(
  'adminDeletePushCampaign',
);

/** Sends the campaign to the caller alone, and returns how many of their devices it reached. */
export const adminSendCampaignTest = serverFunction<{ campaignId: string }, { devices?: number }>(
  'adminSendCampaignTest',
);
