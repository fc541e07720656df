import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { TOKENS } from '@/design-system/theme/tokens';

export interface IconProps {
  size?: number;
  color?: string;
  /** A second name for the stroke colour; `color` wins. */
  stroke?: string;
  /** In units of the 24-unit grid, so lines scale with the icon. */
  strokeWidth?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

/** A reference to an icon's drawing, as tables and widgets hold it: `icon: IconHome`. */
export type IconName = ComponentType<IconProps>;

/** Fills in the defaults that every icon shares. */
export function resolvePen({
  size = 20,
  color,
  stroke,
  strokeWidth = 1.75,
  fill = 'none',
}: IconProps) {
  return { size, color: color ?? stroke ?? TOKENS.ink, strokeWidth, fill };
}

/** The base of a line icon: strokes its shapes on a 24 by 24 grid with round caps and joins. */
export function Icon({ style, children, ...props }: IconProps & { children: ReactNode }) {
  const { size, color, strokeWidth, fill } = resolvePen(props);

  return (
    <Svg
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill={fill}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={[{ flexShrink: 0, pointerEvents: 'none' }, style]}
    >
      {children}
    </Svg>
  );
}
