import { StyleSheet, Text, View } from 'react-native';

import { font, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { HStack } from './layout';

/** Figures side by side in cells of equal width, each above its label. */
export function Figures({ cells }: { cells: { label: string; value: string | number }[] }) {
  return (
    <HStack align="stretch">
      {cells.map(({ label, value }, index) => (
        <View
          key={label}
          accessible
          role="group"
          aria-label={`${label}: ${value}`}
          style={[styles.cell, index > 0 && styles.divided]}
        >
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {value}
          </Text>
          <Text numberOfLines={1} style={TYPE.meta}>
            {label}
          </Text>
        </View>
      ))}
    </HStack>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', gap: 3, paddingVertical: 14, paddingHorizontal: 4 },
  divided: { borderLeftWidth: 0.5, borderLeftColor: TOKENS.hairline },
  value: font(17, '600', TOKENS.ink, { letterSpacing: -0.4 }),
});
