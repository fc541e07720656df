/*
 * Draws a small button labelled with the language it leads to: EN while the app is in Mongolian,
 * MN otherwise. The choice is kept by `useLang`.
 */
import { StyleSheet, Text } from 'react-native';

import { useLang } from '@/core/language/use-t';
import { Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';

/** Names the other language, and changes to it. */
export function LanguageSwitch() {
  const { lang, setLang } = useLang();
  // Any language but `mn` leads back to `mn`.
  const other = lang === 'mn' ? 'en' : 'mn';

  return (
    <Tap hitSlop={8} onPress={() => setLang(other)} pressedOpacity={0.6} style={styles.button}>
      <Text style={styles.label}>{other.toUpperCase()}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: SP.md,
    paddingVertical: 6,
    borderRadius: RADIUS.pill,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
  },
  label: font(12.5, '700'),
});
