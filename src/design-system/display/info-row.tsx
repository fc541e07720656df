import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { font, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { HStack } from './layout';

interface InfoRowProps {
  label: string;
  /** A text, or an element such as a status pill. */
  value: ReactNode;
  /** The colour of a text value. */
  color?: string;
  /** A total: larger, darker and bolder. */
  strong?: boolean;
  /** Renders a hairline under the row. */
  divider?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** A muted label at the left and its value at the right. */
export function InfoRow({
  label,
  value,
  color = TOKENS.ink,
  strong,
  divider,
  style,
  labelStyle,
  valueStyle,
}: InfoRowProps) {
  const isText = typeof value === 'string' || typeof value === 'number';

  return (
    <HStack gap={12} justify="space-between" style={[styles.row, divider && styles.divided, style]}>
      <Text style={[styles.label, strong && TYPE.strong, labelStyle]}>{label}</Text>
      {isText ? (
        <Text style={[styles.value, strong && styles.strongValue, { color }, valueStyle]}>
          {value}
        </Text>
      ) : (
        value
      )}
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 5 },
  divided: { paddingVertical: 10, borderBottomWidth: 0.5, borderBottomColor: TOKENS.hairline },
  label: { ...TYPE.muted, flexShrink: 0, maxWidth: '65%' },
  value: { ...TYPE.mediumSm, flexShrink: 1, textAlign: 'right' },
  strongValue: font(16, '700'),
});
