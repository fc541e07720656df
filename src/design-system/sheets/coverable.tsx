import { useEffect, useState, type ReactNode } from 'react';
import {
  Keyboard,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { onBackKey } from '@/core/device/back-key';
import { useT } from '@/core/language/use-t';
import { usePageHeld, useScreenHeld } from '@/core/screen-hold';
import { useToast } from '@/design-system/feedback/toast';

import { useJustClosed } from './just-closed';

/** The second tap of a double tap lands on the cover too, and needs no explanation. */
const DOUBLE_TAP_MS = 500;

interface CoverableProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * A window's content. It takes no press while a write holds the screen, nor the second tap on a
 * button that has closed the window above.
 */
export function Coverable({ children, style }: CoverableProps) {
  const held = useScreenHeld();
  const justClosed = useJustClosed();

  return (
    <>
      <View aria-disabled={held || undefined} style={[styles.fill, style]}>
        {children}
      </View>
      {justClosed ? <View style={StyleSheet.absoluteFill} /> : null}
      {held ? <Cover /> : null}
    </>
  );
}

function Cover() {
  const t = useT();
  const toast = useToast();
  const [heldSince] = useState(Date.now);
  useEffect(() => Keyboard.dismiss(), []);

  function explain() {
    if (Date.now() - heldSince > DOUBLE_TAP_MS) toast.info(t('Түр хүлээнэ үү…'));
  }

  return (
    <Pressable
      aria-hidden
      accessible={false}
      tabIndex={-1}
      testID="cover"
      onPress={explain}
      style={styles.cover}
    />
  );
}

/** Takes the presses of the system's back key while a write holds the page. */
export function BackKeyHold() {
  const held = usePageHeld();
  useEffect(() => (held ? onBackKey(() => true) : undefined), [held]);
  return null;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
});
