import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { HStack, Tap } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

interface ListRowProps {
  children: ReactNode;
  onPress?: () => void;
  /** A hairline above, for rows in a plain `ACard`; `AdminListScreen` adds its own. */
  divided?: boolean;
  /** Dimmed: the server has not confirmed the row, so it may be out of date. */
  stale?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The padded column of one row of a list. */
export function ListRow({ children, onPress, divided, stale, style }: ListRowProps) {
  const look = [styles.row, divided && styles.divided, stale && styles.stale, style];
  if (!onPress) return <View style={look}>{children}</View>;

  return (
    <Tap onPress={() => onPress()} pressedStyle={styles.pressed} style={look}>
      {children}
    </Tap>
  );
}

/** The buttons and pills of a row or a form, at its right end and wrapping. */
export function ButtonRow({ children }: { children: ReactNode }) {
  return (
    <HStack wrap gap={SP.sm} justify="flex-end">
      {children}
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { gap: SP.sm, paddingVertical: SP.md, paddingHorizontal: 14 },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  stale: { opacity: 0.5 },
  pressed: { backgroundColor: TOKENS.bg },
});
