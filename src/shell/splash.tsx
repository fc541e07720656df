import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';

import { useNativeDriver } from '@/core/device/native-driver';
import { appVersion } from '@/core/device/updates';
import { BrandProgress } from '@/design-system/feedback/brand-progress';
import { Logo } from '@/design-system/icons';
import { font, TOKENS, TYPE } from '@/design-system/theme';

const FADE_MS = 380;

/** The start screen, shown while the router and the account are not yet known. */
export const Splash = memo(function Splash() {
  const [opacity] = useState(() => new Animated.Value(0));
  const scale = opacity.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] });

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  return (
    <View testID="splash" style={styles.screen}>
      <Animated.View style={[styles.brand, { opacity, transform: [{ scale }] }]}>
        <Logo size={124} />
        <Text style={styles.name}>Velmora</Text>
        <Text style={styles.wordmark}>VELMORA</Text>
      </Animated.View>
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
