import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { HStack, IconCreditCard, InfoRow, PrimaryButton, StatusPill } from '@/design-system';
import { SP, TOKENS, TYPE, useRoleAccent } from '@/design-system/theme';
import type { Subscription } from '@/domain/membership/records';

import { Heading, Panel, Paragraph } from '../account-page';
import { daysLeftLabel, planTitle, STATUS_LOOKS } from './standing';

interface CurrentPlanProps {
  sub: Subscription;
  formatDate: (date: Date) => string;
  /** Further rows. */
  children?: ReactNode;
}

export function CurrentPlan({ sub, formatDate, children }: CurrentPlanProps) {
  const t = useT();
  const now = useNow();
  const { status, expiresAt } = sub;
  const look = status && STATUS_LOOKS[status];

  return (
    <Panel>
      <HStack gap={SP.sm} justify="space-between" wrap>
        <Text accessibilityRole="header" style={TYPE.titleSm}>
          {planTitle(t, sub)}
        </Text>
        {look ? <StatusPill tone={look.tone}>{t(look.label)}</StatusPill> : null}
      </HStack>
      <View style={styles.rows}>
        <InfoRow label={t('Дуусах огноо')} value={expiresAt ? formatDate(expiresAt) : '—'} />
        <InfoRow label={t('Үлдсэн хугацаа')} value={daysLeftLabel(t, expiresAt, now)} />
        {children}
      </View>
    </Panel>
  );
}

export function NoPlan({ title, text }: { title: string; text: string }) {
  return (
    <Panel>
      <Heading>{title}</Heading>
      <Paragraph>{text}</Paragraph>
    </Panel>
  );
}

export function BuyButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <PrimaryButton
      accent={useRoleAccent().fg}
      leadingIcon={<IconCreditCard size={18} color={TOKENS.onBrand} />}
      onPress={onPress}
    >
      {label}
    </PrimaryButton>
  );
}

const styles = StyleSheet.create({
  // The rows bring their own spacing, which the last one has no use for.
  rows: { marginBottom: -5 },
});
