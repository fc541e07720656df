import { memo } from 'react';
import { Easing, StyleSheet, Text, View } from 'react-native';

import { Motion } from '@/core/device/motion';
import { appVersion } from '@/core/device/updates';
import { BrandProgress } from '@/design-system/feedback/brand-progress';
import { Logo } from '@/design-system/icons';
import { font, TOKENS, TYPE } from '@/design-system/theme';

const FADE_MS = 380;
const FADE_EASING = Easing.out(Easing.cubic);
const FADE_IN = { opacity: [0, 1], scale: [0.94, 1] };

/** The start screen, shown while the router and the account are not yet known. */
export const Splash = memo(function Splash() {
  return (
    <View testID="splash" style={styles.screen}>
      <Motion through={FADE_IN} duration={FADE_MS} easing={FADE_EASING} style={styles.brand}>
        <Logo size={124} />
        <Text style={styles.name}>Velmora</Text>
        <Text style={styles.wordmark}>VELMORA</Text>
      </Motion>
      <BrandProgress />
      <Text style={styles.version}>v{appVersion()}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: TOKENS.bg },
  brand: { alignItems: 'center', marginBottom: 36 },
  name: { ...TYPE.kpi, marginTop: 18, color: TOKENS.brand },
  wordmark: font(11, '500', TOKENS.inkSubtle, { marginTop: 4, letterSpacing: 2.4 }),
  version: { ...TYPE.hint, position: 'absolute', bottom: 28, letterSpacing: 0.2 },
});
