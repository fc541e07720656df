import type { ReactNode } from 'react';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- All other windows are made of this one.
import { Modal, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isScreenHeld, useWindowChange } from '@/core/screen-hold';
import { ToastOutlet } from '@/design-system/feedback/toast';

import { Coverable } from './coverable';
import { KeyboardInset } from './keyboard-inset';
import { Pane } from './pane';

export interface ModalLayerProps {
  children: ReactNode;
  /** Called by a tap on the backdrop and by the system back action. */
  onClose: () => void;
  /** Open for as long as it is mounted, unless given. */
  visible?: boolean;
  /** Ignores the backdrop and the back action, as while a call is under way. */
  locked?: boolean;
  /** The accessible name of the window. */
  label?: string;
  animation?: 'fade' | 'slide' | 'none';
  /** The opacity of the black backdrop. */
  dim?: number;
  /** A backdrop colour of its own, in place of `dim`. */
  backdrop?: string;
  style?: StyleProp<ViewStyle>;
}

/** A window over a dimmed backdrop that stays clear of the keyboard; `style` lays out its content. */
export function ModalLayer({
  children,
  onClose,
  visible = true,
  locked,
  label,
  animation = 'fade',
  dim = 0.4,
  backdrop = `rgba(0,0,0,${dim})`,
  style,
}: ModalLayerProps) {
  const { top } = useSafeAreaInsets();
  useWindowChange(visible);
  const close = () => {
    if (!locked && !isScreenHeld()) onClose();
  };

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      animationType={animation}
      visible={visible}
      onRequestClose={close}
    >
      <KeyboardInset style={{ paddingTop: top, backgroundColor: backdrop }}>
        <Pane testID="backdrop" onPress={close} />
        <Coverable style={[styles.content, style]}>{children}</Coverable>
      </KeyboardInset>
      <ToastOutlet />
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { pointerEvents: 'box-none' },
});
