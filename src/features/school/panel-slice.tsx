import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RADIUS, TOKENS } from '@/design-system/theme';

/** Where a row stands among those that it shares a panel with. */
export interface RowPosition {
  first: boolean;
  last: boolean;
}

/** A row's slice of a panel: a virtualised list cannot put one card around its rows. */
export function PanelSlice({ first, last, children }: RowPosition & { children: ReactNode }) {
  return <View style={[styles.slice, first && styles.top, last && styles.bottom]}>{children}</View>;
}

const styles = StyleSheet.create({
  slice: {
    borderLeftWidth: 0.5,
    borderRightWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  top: { borderTopWidth: 0.5, borderTopLeftRadius: RADIUS.lg, borderTopRightRadius: RADIUS.lg },
  bottom: {
    borderBottomWidth: 0.5,
    borderBottomLeftRadius: RADIUS.lg,
    borderBottomRightRadius: RADIUS.lg,
  },
});
