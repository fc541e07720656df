import { Children, memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HStack, IconBadge, type IconComponent } from '@/design-system';
import { RADIUS, SP, TOKENS, type Accent } from '@/design-system/theme';

import { TEXT } from '../text';
import { ACard } from './a-card';

interface AdminStatProps {
  label: string;
  value: string | number;
  sub?: string;
  accent: Accent;
  icon?: IconComponent;
  urgent?: boolean;
}

/** About as many characters as fit half a phone's width at the full size. */
const FIGURE_LENGTH = 9;

/** Any larger, and a long word would break in the room beside the badge. */
const MAX_LABEL_SCALE = 1.15;

/** A long sum shrinks to fit, since a wrapped one looks like two numbers. */
const fitted = ({ length }: string) =>
  length > FIGURE_LENGTH && { fontSize: Math.floor((24 * FIGURE_LENGTH) / length) };

/** A figure on a card; it takes half a row of its `StatGrid`. */
export const AdminStat = memo(function AdminStat({
  label,
  value,
  sub,
  accent,
  icon,
  urgent,
}: AdminStatProps) {
  return (
    <ACard pad={16} role="group" aria-label={label} style={[styles.card, urgent && styles.urgent]}>
      <HStack gap={6} align="flex-start">
        <Text
          numberOfLines={2}
          maxFontSizeMultiplier={MAX_LABEL_SCALE}
          style={[TEXT.label, styles.label]}
        >
          {label}
        </Text>
        {icon ? (
          <IconBadge icon={icon} accent={accent} size={28} iconSize={15} radius={RADIUS.sm} />
        ) : null}
      </HStack>
      <Text style={[TEXT.figure, fitted(String(value))]}>{value}</Text>
      {sub ? <Text style={[TEXT.meta, urgent && styles.urgentSub]}>{sub}</Text> : null}
    </ACard>
  );
});

/** Statistic cards, two to a row. An odd last one keeps to the left half. */
export function StatGrid({ children }: { children: ReactNode }) {
  const cards = Children.toArray(children);
  const rowStarts = [...cards.keys()].filter((index) => index % 2 === 0);

  return (
    <View style={styles.grid}>
      {rowStarts.map((start) => (
        <HStack key={start} gap={SP.md} align="stretch">
          <View style={styles.half}>{cards[start]}</View>
          <View style={styles.half}>{cards[start + 1]}</View>
        </HStack>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, gap: SP.xs },
  grid: { gap: SP.md },
  half: { flex: 1, flexDirection: 'row' },
  // Two lines are as high as the badge, so the figures of a row stay level.
  label: { flex: 1, lineHeight: 14 },
  urgent: { borderWidth: 1, borderColor: TOKENS.coral },
  urgentSub: { color: TOKENS.coral },
});
