/*
 * Shows the figures of `ABOUT.stats` as equal tiles side by side, translating the labels and
 * printing the values as they are.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { font, RADIUS, SP, supportAccent, TYPE } from '@/design-system/theme';

import { ABOUT } from './about-content';

/** The organisation in three numbers. */
export function AboutFigures() {
  const t = useT();

  return (
    <HStack align="stretch" gap={SP.sm}>
      {ABOUT.stats.map(({ value, label }, index) => {
        // The colour follows the position, so reordering the figures recolours them. The label is
        // the key below and must therefore differ between figures.
        const { fg, soft } = supportAccent(index);
        return (
          <View key={label} style={[styles.tile, { backgroundColor: soft }]}>
            <Text style={font(24, '800', fg)}>{value}</Text>
            <Text style={styles.label}>{t(label)}</Text>
          </View>
        );
      })}
    </HStack>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 14,
    paddingHorizontal: 6,
    borderRadius: RADIUS.lg,
  },
  label: { ...TYPE.meta, textAlign: 'center' },
});
