import { useDeferredValue, type ComponentType, type ReactNode } from 'react';
import Svg, { Ellipse, G, Path, Text, type PathProps } from 'react-native-svg';

import { RecycleArrows } from '@/design-system/icons/recycle-icon';

export interface StickerProps {
  size?: number;
}

/** A reference to a full-colour picture, as tables hold it: `sticker: StickerTruck`. */
export type Sticker = ComponentType<StickerProps>;

export const SHADOW_INK = '#0F172A';
export const WHITE = '#FFFFFF';

interface CanvasProps extends StickerProps {
  /** How many units it measures across. */
  units?: number;
  children: ReactNode;
}

/**
 * The square that every picture is drawn on. It keeps the room at first, and its many parts follow
 * once the screen's texts have been painted.
 */
export function Canvas({ size = 48, units = 64, children }: CanvasProps) {
  const drawn = useDeferredValue(true, false);
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${units} ${units}`}>
      {drawn ? children : null}
    </Svg>
  );
}

/** The soft shadow that a sticker stands on. */
export function Ground({ cx = 32, cy = 57, rx = 17 }: { cx?: number; cy?: number; rx?: number }) {
  return <Ellipse cx={cx} cy={cy} rx={rx} ry={3} fill={SHADOW_INK} opacity={0.09} />;
}

/** An unfilled path with round ends and joins. */
export function Stroke(props: PathProps) {
  return <Path fill="none" strokeLinecap="round" strokeLinejoin="round" {...props} />;
}

/** The recycling arrows in white; the line scales with the mark. */
export function RecycleMark({ x, y, scale }: { x: number; y: number; scale: number }) {
  return (
    <G
      transform={`translate(${x} ${y}) scale(${scale})`}
      fill="none"
      stroke={WHITE}
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <RecycleArrows />
    </G>
  );
}

/** The tögrög sign, centred on `x` with its baseline at `y`. */
export function TogrogSign(props: { x: number; y: number; fontSize: number; fill: string }) {
  return (
    <Text fontFamily="sans-serif" fontWeight="700" textAnchor="middle" {...props}>
      ₮
    </Text>
  );
}
