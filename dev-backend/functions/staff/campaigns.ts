/*
 * Keeps the push campaigns that staff write, and lets them try one out on themselves. Edits,
 * deletions and tests all find the campaign through `requireCampaign`, so an unknown id is refused
 * before anything is written or sent.
 */
import type * as calls from '@/admin/content/campaigns/calls';
import type { Campaign } from '@/admin/content/campaigns/records';
import { validateSchedule } from '@/admin/content/campaigns/schedule';

import { now } from '../../engine/clock';
import { collection, type Stored } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify } from '../../engine/users';
import { deviceCount } from '../push';
import { staffFunction } from './staff-function';

export const campaigns = collection<Stored<Campaign, 'campaignId'>>('pushCampaigns');

const requireCampaign = (id: string) => campaigns.require(id, 'Мэдэгдэл олдсонгүй.');

/** Nothing here sends a campaign on its schedule: that is the hosted scheduler's work. */
export const campaignFunctions: Handlers<typeof calls> = {
  adminUpsertPushCampaign: staffFunction(({ campaignId, ...fields }) => {
    if (!fields.title || !fields.body) {
      refuse('invalid-argument', 'Гарчиг ба текст хоёуланг нь бөглөнө үү.');
    }
    // A schedule is optional, and without one the check is skipped. `validateSchedule` answers
    // with the text of the problem, which is passed on as the refusal.
    const problem = fields.schedule && validateSchedule(fields.schedule, now());
    if (problem) refuse('invalid-argument', problem);

    // A new campaign starts its count at 0, while an edit passes on just the fields that were
    // sent.
    if (campaignId) campaigns.update(requireCampaign(campaignId).id, fields);
    else campaigns.add({ ...fields, sentCount: 0 });
  }),

  adminDeletePushCampaign: staffFunction(({ campaignId }) => {
    campaigns.delete(requireCampaign(campaignId).id);
  }),

  adminSendCampaignTest: staffFunction(({ campaignId }, { admin }) => {
    const { title, body } = requireCampaign(campaignId);
    // Goes to the admin who asked and to nobody else, and leaves `sentCount` as it was.
    notify(admin.uid, 'admin_broadcast', { category: 'promotion', title, body });
    return { devices: deviceCount([admin.uid]) };
  }),
};
