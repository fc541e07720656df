import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How much of the screen's bottom the keyboard covers; 0 while it is hidden. */
export function useKeyboardInset(): number {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  // Android reports the keyboard's height without the navigation bar beneath it.
  return height > 0 ? height + bottom : 0;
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
