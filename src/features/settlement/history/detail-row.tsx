import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HStack } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

/** One line of a history entry's sheet. A text is rendered in ink, any other value as it is. */
export function DetailRow({ label, value }: { label: string; value: ReactNode }) {
  return (
    <HStack gap={SP.md} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>
        {typeof value === 'string' ? <Text style={styles.text}>{value}</Text> : value}
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 28 },
  label: { ...TYPE.muted, width: 110 },
  value: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  text: { ...TYPE.medium, flexShrink: 1, textAlign: 'right' },
});
