import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { HStack } from '@/design-system';
import { CTR_ACCENT, SP, TYPE } from '@/design-system/theme';

interface TotalStripProps {
  label: string;
  /** Undefined until it is known. */
  totalMnt: number | undefined;
  style?: StyleProp<ViewStyle>;
}

/** What the lines come to, on the buying point's screens. */
export function TotalStrip({ label, totalMnt, style }: TotalStripProps) {
  return (
    <HStack gap={SP.md} justify="space-between" style={[styles.strip, style]}>
      <Text style={styles.label}>{label}</Text>
      <Text style={TYPE.titleLg}>{totalMnt === undefined ? '…' : fmtMnt(totalMnt)}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  strip: { padding: 14, backgroundColor: CTR_ACCENT.soft },
  label: { ...TYPE.strong, color: CTR_ACCENT.fg, flexShrink: 1 },
});
