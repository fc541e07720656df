import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNativeDriver } from '@/core/device/native-driver';
import { useT } from '@/core/language/use-t';
import { ModalLayer, Tap } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';

const MAX_WIDTH = 330;
const WINDOW_SHARE = 0.86;
const SLIDE_MS = 260;

interface DrawerProps {
  open: boolean;
  label: string;
  onClose: () => void;
  children: ReactNode;
}

/** A panel that slides in from the left edge. It does not slide out: its window fades. */
export function Drawer({ open, label, onClose, children }: DrawerProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  const width = Math.min(MAX_WIDTH, Math.round(useWindowDimensions().width * WINDOW_SHARE));
  const [position] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!open) return;
    position.setValue(0);
    const slide = Animated.timing(position, {
      toValue: 1,
      duration: SLIDE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [open, position]);

  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });

  return (
    <ModalLayer
      visible={open}
      label={label}
      backdrop="rgba(15,18,16,0.42)"
      onClose={onClose}
      style={[styles.layer, { marginTop: -insets.top }]}
    >
      <Animated.View
        style={[
          styles.panel,
          { width, paddingTop: insets.top + 8, paddingBottom: insets.bottom + 12 },
          { transform: [{ translateX }] },
        ]}
      >
        {children}
      </Animated.View>
      <Tap aria-label={t('Хаах')} onPress={() => onClose()} style={styles.backdrop} />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { flexDirection: 'row' },
  panel: {
    borderTopRightRadius: RADIUS.xl,
    borderBottomRightRadius: RADIUS.xl,
    backgroundColor: TOKENS.card,
  },
  backdrop: { flex: 1 },
});
