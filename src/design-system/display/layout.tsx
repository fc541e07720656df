import type { Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { TOKENS } from '@/design-system/theme/tokens';

interface HStackProps extends ViewProps {
  gap?: number;
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
  wrap?: boolean;
}

/** Children side by side, centred vertically unless told otherwise. */
export function HStack({ gap, align = 'center', justify, wrap, style, ...props }: HStackProps) {
  const layout = { gap, alignItems: align, justifyContent: justify };
  return <View {...props} style={[styles.row, layout, wrap && styles.wrap, style]} />;
}

/** A hairline between rows. */
export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.divider, style]} />;
}

/** A scroll view without indicators, whose controls act at once while the keyboard is up. */
export function ScrollArea(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrap: { flexWrap: 'wrap' },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: TOKENS.hairline },
});
