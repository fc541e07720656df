import { useEditor, useRemoval, useRowAction, useRowSwitch } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import { adminDeletePushCampaign, adminSendCampaignTest, adminUpsertPushCampaign } from './calls';
import { BLANK_CAMPAIGN, draftOf, draftProblem, payloadOf, ubTomorrow } from './campaign-draft';
import { campaignWrites, useCampaigns } from './queries';
import type { Campaign } from './records';

/** The campaigns, their form, and what each card's buttons do. */
export function useCampaignEditor() {
  const t = useT();
  const toast = useToast();

  const editor = useEditor({
    list: useCampaigns(),
    idOf: ({ campaignId }) => campaignId,
    writes: campaignWrites,
    blank: BLANK_CAMPAIGN,
    valuesOf: draftOf,
    flag: 'active',
    check: draftProblem,
    quiet: true,
    save: (_, { stored, write }) =>
      write((values) =>
        adminUpsertPushCampaign({ campaignId: stored?.campaignId, ...payloadOf(values) }),
      ),
    saved: t('Заслаа'),
    addition: {
      matches: (row, { title, body, audience }) =>
        row.title === title.trim() && row.body === body.trim() && row.audience === audience,
      done: t('Нэмэгдлээ'),
    },
  });

  const switching = useRowSwitch(editor, {
    act: ({ campaignId, title, body, audience, active }) =>
      adminUpsertPushCampaign({ campaignId, title, body, audience, active: !active }),
    failed: 'Алдаа гарлаа.',
  });

  // Switching on a campaign without a schedule would send nothing, so the form asks for one.
  const toggle = useStable((campaign: Campaign) =>
    campaign.active || campaign.schedule ? switching.run(campaign) : editor.edit(campaign),
  );

  const testing = useRowAction({
    list: editor.list,
    idOf: editor.idOf,
    exclusive: true,
    failed: 'Илгээхэд алдаа гарлаа.',
    async act({ campaignId }) {
      const { devices = 0 } = await adminSendCampaignTest({ campaignId });
      if (devices > 0) {
        toast.success(`${t('Таны')} ${devices} ${t('төхөөрөмж рүү илгээлээ', devices)}`);
      } else {
        toast.info(
          t(
            'Таны бүртгэл дээр мэдэгдэл хүлээн авах төхөөрөмж алга. Утсан дээрээ аппаа нээгээд дахин оролдоно уу.',
          ),
        );
      }
    },
  });

  const removal = useRemoval(editor, {
    act: ({ campaignId }) => adminDeletePushCampaign({ campaignId }),
    done: t('Устгагдлаа'),
  });

  const add = () => editor.openNew({ startDate: ubTomorrow() });

  return { editor, add, toggle, testing, removal };
}
