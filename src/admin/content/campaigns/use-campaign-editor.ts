import { useEditor, useRowAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import { adminDeletePushCampaign, adminSendCampaignTest, adminUpsertPushCampaign } from './calls';
import { BLANK_CAMPAIGN, draftOf, draftProblem, payloadOf, ubTomorrow } from './campaign-draft';
import { useCampaigns } from './queries';
import type { Campaign } from './records';

/** The campaigns, their form, and what each card's buttons do. */
export function useCampaignEditor() {
  const t = useT();
  const toast = useToast();

  const editor = useEditor({
    ...useCampaigns(),
    blank: BLANK_CAMPAIGN,
    valuesOf: draftOf,
    check: draftProblem,
    quiet: true,
    save: () => (values, live) =>
      adminUpsertPushCampaign({ campaignId: live?.campaignId, ...payloadOf(values) }),
    saved: t('Заслаа'),
    added: t('Нэмэгдлээ'),
    switching: {
      isOn: ({ active }) => active,
      act: ({ campaignId, title, body, audience }, active) =>
        adminUpsertPushCampaign({ campaignId, title, body, audience, active }),
      failed: 'Алдаа гарлаа.',
    },
    removal: {
      act: ({ campaignId }) => adminDeletePushCampaign({ campaignId }),
      done: t('Устгагдлаа'),
    },
  });

  // Switching on a campaign without a schedule would send nothing, so the form asks for one.
  const toggle = useStable((campaign: Campaign) =>
    campaign.active || campaign.schedule ? editor.switching.run(campaign) : editor.edit(campaign),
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

  const add = () => editor.openNew({ startDate: ubTomorrow() });

  return { editor, add, toggle, testing };
}
