import { StyleSheet, View, type ViewProps } from 'react-native';

import { RADIUS, TOKENS } from '@/design-system/theme';

/** The console's white panel. With `pad` 0, rows reach its edges. */
export function ACard({ pad = 18, style, ...view }: ViewProps & { pad?: number }) {
  return <View {...view} style={[styles.card, { padding: pad }, style]} />;
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
});
