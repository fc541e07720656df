import { useEffect, useLayoutEffect, type ReactNode } from 'react';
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
import { holdFinger, useFingerHeld, usePageHeld, useScreenHeld } from '@/core/screen-hold';
import { useToast } from '@/design-system/feedback/toast';

/** The second tap on a button that closes a window comes within this time. */
const SECOND_TAP_MS = 300;

interface CoverableProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A window's content. It takes no press while a write holds the screen. */
export function Coverable({ children, style }: CoverableProps) {
  const held = useScreenHeld();

  return (
    <>
      <View aria-disabled={held || undefined} style={[styles.fill, style]}>
        {children}
      </View>
      {held ? <Cover /> : null}
      <FingerCover />
    </>
  );
}

function Cover() {
  const t = useT();
  const toast = useToast();
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <Pressable
      aria-hidden
      accessible={false}
      tabIndex={-1}
      testID="cover"
      onPress={() => toast.info(t('Түр хүлээнэ үү…'))}
      style={styles.cover}
    />
  );
}

/** Takes the presses that were aimed at what stood here before. */
export const FingerCover = () =>
  useFingerHeld() ? <View style={StyleSheet.absoluteFill} /> : null;

/** Keeps a finger from what a window puts under it by opening, and uncovers by closing. */
export function useWindowChange(open = true) {
  useLayoutEffect(() => {
    if (!open) return;
    holdFinger();
    return () => holdFinger(SECOND_TAP_MS);
  }, [open]);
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
