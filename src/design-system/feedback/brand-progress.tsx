import { Easing, View, type StyleProp, type ViewStyle } from 'react-native';

import { Motion } from '@/core/device/motion';
import { TOKENS } from '@/design-system/theme/tokens';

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
  const segment = Math.round(width * 0.4);
  const bar = { height, borderRadius: height / 2 };

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label="Уншиж байна"
      style={[bar, { width, backgroundColor: track, overflow: 'hidden' }, style]}
    >
      <Motion
        endless
        through={{ translateX: [-segment, width] }}
        duration={SWEEP_MS}
        easing={SWEEP_EASING}
        style={[bar, { width: segment, backgroundColor: color }]}
      />
    </View>
  );
}
