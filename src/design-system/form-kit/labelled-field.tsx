import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { TYPE } from '@/design-system/theme/tokens';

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
      <Text style={TYPE.mediumXs}>
        {label}
        {aside ? <Text style={TYPE.mutedSm}> {aside}</Text> : null}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
});
