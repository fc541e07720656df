import { useSyncExternalStore, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

function subscribe(notify: () => void) {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', notify),
    Keyboard.addListener('keyboardDidHide', notify),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}

// Read directly, since a sheet or screen that opens under a raised keyboard gets no event.
const keyboardHeight = () => (Keyboard.isVisible() && Keyboard.metrics()?.height) || 0;

/** How much of the screen's bottom the keyboard covers; 0 while it is hidden. */
function useKeyboardInset(): number {
  const { bottom } = useSafeAreaInsets();
  const height = useSyncExternalStore(subscribe, keyboardHeight);

  // Android reports the keyboard's height without the navigation bar beneath it.
  return height > 0 ? height + bottom : 0;
}

export const useKeyboardRaised = () => useSyncExternalStore(subscribe, keyboardHeight) > 0;

/** The room to keep free for the navigation bar; none while the keyboard covers it. */
export function useBottomInset(): number {
  const { bottom } = useSafeAreaInsets();
  return useKeyboardRaised() ? 0 : bottom;
}

interface KeyboardInsetProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Keeps a window's content above the keyboard: drawn edge to edge, it no longer shrinks itself. */
export function KeyboardInset({ children, style }: KeyboardInsetProps) {
  const paddingBottom = useKeyboardInset();
  return <View style={[styles.fill, style, { paddingBottom }]}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
