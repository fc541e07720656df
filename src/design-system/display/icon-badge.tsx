import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconComponent } from '@/design-system/icons';
import { TONES, type Accent } from '@/design-system/theme/accents';
import { RADIUS } from '@/design-system/theme/tokens';

export interface IconBadgeProps {
  icon: IconComponent;
  /** The icon's colour and the tint behind it; `color` and `background` win over it. */
  accent?: Accent;
  color?: string;
  background?: string;
  size?: number;
  /** Half of `size` unless given. */
  iconSize?: number;
  strokeWidth?: number;
  /** Round unless given. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** An icon centred on a tinted disc or rounded square. */
export function IconBadge({
  icon: Glyph,
  accent = TONES.coral,
  color = accent.fg,
  background = accent.soft,
  size = 40,
  iconSize = Math.round(size / 2),
  strokeWidth,
  radius = RADIUS.pill,
  style,
}: IconBadgeProps) {
  return (
    <View
      style={[
        styles.badge,
        { width: size, height: size, borderRadius: radius, backgroundColor: background },
        style,
      ]}
    >
      <Glyph size={iconSize} color={color} strokeWidth={strokeWidth} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center' },
});
