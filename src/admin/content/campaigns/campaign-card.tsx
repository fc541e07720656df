import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ACard, AdminBtn, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconClock, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { audienceLabel, campaignStatus, sendsLine } from './campaign-texts';
import type { Campaign } from './records';
import { scheduleLabel } from './schedule-label';

interface CampaignCardProps {
  campaign: Campaign;
  now: number;
  testing: boolean;
  onToggle: (campaign: Campaign) => void;
  onEdit: (campaign: Campaign) => void;
  onTest: (campaign: Campaign) => void;
  onDelete: (campaign: Campaign) => void;
}

export const CampaignCard = memo(function CampaignCard(props: CampaignCardProps) {
  const t = useT();
  const { campaign, now, testing, onToggle, onEdit, onTest, onDelete } = props;
  const { title, body, audience, active, schedule } = campaign;
  const status = campaignStatus(campaign);

  return (
    <ACard style={styles.card}>
      <HStack wrap gap={6}>
        <Text style={[TEXT.heading, styles.shrinks]}>{title}</Text>
        <StatusPill tone={status.tone}>{t(status.label)}</StatusPill>
        {audience ? <StatusPill tone="neutral">{t(audienceLabel(audience))}</StatusPill> : null}
      </HStack>
      <Text style={TEXT.prose}>{body}</Text>
      <HStack gap={6}>
        <IconClock size={14} color={schedule ? TOKENS.inkMuted : TOKENS.red} />
        <Text style={[schedule ? TEXT.body : TEXT.error, styles.schedule]}>
          {schedule
            ? scheduleLabel(schedule)
            : t('Цаг тохируулаагүй — илгээгдэхгүй. Засах дарж хуваарь өгнө үү.')}
        </Text>
      </HStack>
      <Text style={TEXT.hint}>{sendsLine(campaign, now, t)}</Text>
      <HStack wrap gap={SP.sm}>
        <AdminBtn tone="ghost" size="sm" style={styles.button} onPress={() => onToggle(campaign)}>
          {active ? t('Унтраах') : t('Асаах')}
        </AdminBtn>
        <AdminBtn tone="ghost" size="sm" style={styles.button} onPress={() => onEdit(campaign)}>
          {t('Засах')}
        </AdminBtn>
        <AdminBtn
          tone="ghost"
          size="sm"
          style={styles.button}
          busy={testing}
          busyLabel={t('Илгээж байна…')}
          onPress={() => onTest(campaign)}
        >
          {t('Туршиж үзэх')}
        </AdminBtn>
        <AdminBtn tone="red" size="sm" style={styles.button} onPress={() => onDelete(campaign)}>
          {t('Устгах')}
        </AdminBtn>
      </HStack>
    </ACard>
  );
});

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  shrinks: { flexShrink: 1 },
  schedule: { flex: 1 },
  // Two to a line: all four do not fit across a phone.
  button: { flexGrow: 1, flexBasis: '40%' },
});
