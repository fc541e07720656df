import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { onBackKey } from '@/core/device/back-key';
import { useT } from '@/core/language/use-t';
import { useJustChanged, usePageHeld, useScreenHeld } from '@/core/screen-hold';
import { useToast } from '@/design-system/feedback/toast';

import { Pane } from './pane';

interface CoverableProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * A window's content. It takes no press while a write holds the screen, and says so for as long as a
 * finger's press would go nowhere.
 */
export function Coverable({ children, style }: CoverableProps) {
  const held = useScreenHeld();
  const changed = useJustChanged();

  return (
    <>
      <View aria-disabled={held || changed || undefined} style={[styles.fill, style]}>
        {children}
      </View>
      {held ? <Cover /> : null}
    </>
  );
}

function Cover() {
  const t = useT();
  const toast = useToast();
  useEffect(() => Keyboard.dismiss(), []);

  return <Pane testID="cover" onPress={() => toast.info(t('Түр хүлээнэ үү…'))} />;
}

/** Takes the presses of the system's back key while a write holds the page. */
export function BackKeyHold() {
  const held = usePageHeld();
  useEffect(() => (held ? onBackKey(() => true) : undefined), [held]);
  return null;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
