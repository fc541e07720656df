import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { font, TOKENS } from '@/design-system/theme/tokens';

interface LabelledFieldProps {
  label: string;
  /** A muted remark after the label. */
  aside?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One field of a form under its label. */
export function LabelledField({ label, aside, style, children }: LabelledFieldProps) {
  return (
    <View style={[styles.field, style]}>
      <Text style={styles.label}>
        {label}
        {aside ? <Text style={styles.aside}> {aside}</Text> : null}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  label: font(12.5, '500', TOKENS.ink),
  aside: font(12.5, '400', TOKENS.inkMuted),
});
