import { Easing, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Motion } from '@/core/device/motion';
import { roleAccent } from '@/design-system/theme/accents';
import { TOKENS, TYPE } from '@/design-system/theme/tokens';

const TURN_MS = 900;
const FULL_TURN = { rotate: ['0deg', '360deg'] };
const ARC_SHARE = 0.28;

interface LoaderProps {
  role?: string;
  color?: string;
  size?: number;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** A spinning ring, 2.2 times `size` across. */
export function Loader({
  role,
  color = role ? roleAccent(role).fg : TOKENS.brand,
  size = 11,
  label,
  style,
}: LoaderProps) {
  const diameter = Math.round(size * 2.2);
  const strokeWidth = Math.max(2, Math.round(diameter * 0.11));
  const r = (diameter - strokeWidth) / 2;
  const circumference = 2 * Math.PI * r;
  const ring = { cx: diameter / 2, cy: diameter / 2, r, strokeWidth, fill: 'none' };

  return (
    <View accessibilityRole="progressbar" aria-label={label} style={[styles.column, style]}>
      <Motion endless through={FULL_TURN} duration={TURN_MS} easing={Easing.linear}>
        <Svg width={diameter} height={diameter}>
          <Circle {...ring} stroke={TOKENS.hairlineStrong} />
          <Circle
            {...ring}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[ARC_SHARE * circumference, circumference]}
          />
        </Svg>
      </Motion>
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </View>
  );
}

/** A spinner that fills the page. */
export function LoaderScreen({ style, ...props }: Omit<LoaderProps, 'size'>) {
  return <Loader {...props} size={14} style={[styles.page, style]} />;
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  label: { ...TYPE.mutedSm, letterSpacing: -0.1 },
  page: { flex: 1, backgroundColor: TOKENS.bg },
});
