import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import { dottedDateTime } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import {
  HStack,
  IconBadge,
  IconCheck,
  IconX,
  StatusPill,
  type IconComponent,
  type PillTone,
} from '@/design-system';
import { RADIUS, SP, TOKENS, TONES } from '@/design-system/theme';

import { outcomeOf, purposeLabel, type OtpOutcome } from './delivery-rules';
import type { OtpDelivery } from './records';

const OTP_OUTCOME_META: Record<OtpOutcome, { label: string; tone: PillTone; icon: IconComponent }> =
  {
    ok: { label: 'Илгээсэн', tone: 'green', icon: IconCheck },
    failed: { label: 'Амжилтгүй', tone: 'red', icon: IconX },
    skipped: { label: 'SMTP тохируулаагүй', tone: 'neutral', icon: IconX },
  };

export const DeliveryCard = memo(function DeliveryCard({ delivery }: { delivery: OtpDelivery }) {
  const t = useT();
  const { label, tone, icon } = OTP_OUTCOME_META[outcomeOf(delivery)];

  return (
    <ACard pad={14} style={styles.card}>
      <HStack gap={10} align="flex-start">
        <IconBadge icon={icon} accent={TONES[tone]} size={34} radius={RADIUS.sm} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={TEXT.heading}>
            {delivery.email}
          </Text>
          <HStack wrap gap={6}>
            <StatusPill dot tone={tone}>
              {t(label)}
            </StatusPill>
            <StatusPill tone="neutral">{t(purposeLabel(delivery.purpose))}</StatusPill>
          </HStack>
          <Text style={TEXT.meta}>{dottedDateTime(delivery.createdAtMs)}</Text>
        </View>
      </HStack>
      {delivery.error ? <Text style={[TEXT.label, styles.error]}>{delivery.error}</Text> : null}
      <Text style={TEXT.hint}>{`otpId ${delivery.otpId}`}</Text>
    </ACard>
  );
});

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  texts: { flex: 1, gap: 5 },
  error: { padding: 10, borderRadius: RADIUS.sm, backgroundColor: TOKENS.chipBg },
});
