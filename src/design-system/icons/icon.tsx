import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { TOKENS } from '@/design-system/theme/tokens';

export interface IconProps {
  size?: number;
  color?: string;
  /** In units of the 24-unit grid, so lines scale with the icon. */
  strokeWidth?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

/** A reference to an icon's picture, as tables and widgets hold it: `icon: IconHome`. */
export type IconComponent = ComponentType<IconProps>;

/** Fills in the defaults that every icon shares. */
export function withIconDefaults({
  size = 20,
  color,
  strokeWidth = 1.75,
  fill = 'none',
  style,
}: IconProps) {
  return {
    size,
    color: color ?? TOKENS.ink,
    strokeWidth,
    fill,
    style: [styles.frame, style],
  };
}

/** The base of a line icon: strokes its shapes on a 24 by 24 grid with round caps and joins. */
export function Icon({ children, ...props }: IconProps & { children: ReactNode }) {
  const { size, color, ...drawing } = withIconDefaults(props);

  return (
    <Svg
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...drawing}
    >
      {children}
    </Svg>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 0, pointerEvents: 'none' },
});
