import { Animated, Easing, View, type StyleProp, type ViewStyle } from 'react-native';

import { TOKENS } from '@/design-system/theme/tokens';

import { useLoop } from './use-loop';

const SWEEP_MS = 1150;
const SWEEP_EASING = Easing.inOut(Easing.cubic);

interface BrandProgressProps {
  width?: number;
  height?: number;
  color?: string;
  track?: string;
  style?: StyleProp<ViewStyle>;
}

/** An endless progress bar. Its name is not translated: it shows before the language is known. */
export function BrandProgress({
  width = 132,
  height = 3,
  color = TOKENS.brand,
  track = TOKENS.brandSoft,
  style,
}: BrandProgressProps) {
  const sweep = useLoop(SWEEP_MS, SWEEP_EASING);
  const segment = Math.round(width * 0.4);
  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-segment, width] });
  const bar = { height, borderRadius: height / 2 };

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label="Уншиж байна"
      style={[bar, { width, backgroundColor: track, overflow: 'hidden' }, style]}
    >
      <Animated.View
        style={[bar, { width: segment, backgroundColor: color, transform: [{ translateX }] }]}
      />
    </View>
  );
}
