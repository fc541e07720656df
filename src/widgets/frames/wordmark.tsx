import { StyleSheet, Text } from 'react-native';

import { TOKENS } from '@/design-system/theme';

/** The brand's name in its two colours; shrinks a little rather than wrap. */
export function Wordmark({ size = 22 }: { size?: number }) {
  return (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.75}
      style={[styles.word, { fontSize: size }]}
    >
      Vel<Text style={styles.leaf}>mora</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  word: { flexShrink: 1, fontWeight: '700', letterSpacing: -0.6, color: TOKENS.brandNavy },
  leaf: { color: TOKENS.brandLeaf },
});
