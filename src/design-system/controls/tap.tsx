import {
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { isAimed, isScreenHeld } from '@/core/screen-hold';

export interface TapProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** The opacity under a finger; 1 for no fading. */
  pressedOpacity?: number;
  /** Takes the place of the fading under a finger. */
  pressedStyle?: StyleProp<ViewStyle>;
}

/** The base of everything pressable: a button, unless told otherwise, with touch feedback. */
export function Tap({ style, pressedOpacity = 0.85, pressedStyle, onPress, ...props }: TapProps) {
  // The cover over a held screen stops fingers, but neither a keyboard nor a screen reader.
  const press = (event: GestureResponderEvent) => {
    if (!isScreenHeld() && isAimed(event)) onPress?.(event);
  };

  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      onPress={onPress ? press : undefined}
      style={({ pressed }) => [style, pressed && (pressedStyle ?? { opacity: pressedOpacity })]}
    />
  );
}
