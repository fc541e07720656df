/*
 * Gives two figures equal halves of a row, parted by a hairline that has no height of its own and
 * relies on the row's stretch alignment.
 */
import { StyleSheet, Text, View } from 'react-native';

import { HStack } from '@/design-system';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';

interface StatProps {
  value: string;
  label: string;
}

/** Two figures over their labels, side by side with a rule between them. */
export function StatPair({ left, right }: { left: StatProps; right: StatProps }) {
  return (
    <HStack gap={SP.md} align="stretch">
      <Stat {...left} />
      <View style={styles.rule} />
      <Stat {...right} />
    </HStack>
  );
}

function Stat({ value, label }: StatProps) {
  // Grouped as one accessible element, so value "12" with label "Orders" is named "Orders: 12"
  // instead of being read as two loose texts.
  return (
    <View accessible role="group" aria-label={`${label}: ${value}`} style={styles.stat}>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
      <Text style={TYPE.caption}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stat: { flex: 1, gap: 2 },
  value: font(19, '600', TOKENS.ink, { letterSpacing: -0.4 }),
  rule: { width: StyleSheet.hairlineWidth, backgroundColor: TOKENS.hairlineStrong },
});
