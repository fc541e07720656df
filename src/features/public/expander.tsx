/*
 * Draws a pressable row whose chevron points down when closed and up when open. It keeps no state:
 * the owner holds `open`, flips it in `onToggle` and renders the content underneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconChevronDown, Tap } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

interface ExpanderProps {
  open: boolean;
  onToggle: () => void;
  children: ReactNode;
}

/** The row that opens and closes what lies under it. */
export function Expander({ open, onToggle, children }: ExpanderProps) {
  // `aria-expanded` tells assistive technology what the turned chevron shows to the eye.
  return (
    <Tap
      aria-expanded={open}
      onPress={() => onToggle()}
      pressedStyle={styles.pressed}
      style={styles.row}
    >
      {children}
      <View style={open ? styles.turned : null}>
        <IconChevronDown size={18} color={TOKENS.inkSubtle} />
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SP.md, padding: 14 },
  pressed: { backgroundColor: TOKENS.bg },
  turned: { transform: [{ rotate: '180deg' }] },
});
