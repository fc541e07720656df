import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, StatusPill } from '@/design-system';
import { SP } from '@/design-system/theme';
import { planLabel } from '@/domain/membership/plan-label';

import { daysLeftOf, expiryLine, isGranted, subStatusLabel, subTone } from './plan-rules';
import type { Plan } from './records';

/** A plan in two lines: what it is, and when it ends. */
export function SubscriptionSummary({ sub, loading }: { sub: Plan | null; loading: boolean }) {
  const t = useT();
  const [shownAt] = useState(Date.now);
  if (loading) return <Text style={TEXT.prose}>{t('Уншиж байна…')}</Text>;
  if (!sub) return <Text style={TEXT.prose}>{t('Багц аваагүй байна.')}</Text>;

  const daysLeft = daysLeftOf(sub, shownAt);

  return (
    <View style={styles.lines}>
      <HStack wrap gap={SP.sm}>
        <StatusPill dot tone={subTone(sub.status, daysLeft)}>
          {t(subStatusLabel(sub.status))}
        </StatusPill>
        <Text style={TEXT.amount}>{t(planLabel(sub.plan))}</Text>
        {isGranted(sub) ? <StatusPill tone="neutral">{t('Админ олгосон')}</StatusPill> : null}
      </HStack>
      <Text style={TEXT.label}>{expiryLine(t, sub, daysLeft)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 6 },
});
