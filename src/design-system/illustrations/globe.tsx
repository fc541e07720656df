import {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Stop,
} from 'react-native-svg';

import { Canvas, SHADOW_INK, Stroke, WHITE, type StickerProps } from './canvas';
import { useSvgId } from './use-svg-id';

/** The banner art: a green globe between leaves and sparkles. */
export function GlobeIllustration({ size = 104 }: StickerProps) {
  // Gradient names are global to a page, so each globe needs its own.
  const suffix = useSvgId();
  const globeFill = `globeFill${suffix}`;
  const leafFill = `leafFill${suffix}`;

  return (
    <Canvas size={size} units={120}>
      <Defs>
        <RadialGradient id={globeFill} cx="38%" cy="30%" r="72%">
          <Stop offset={0} stopColor="#8BE3A9" />
          <Stop offset={0.55} stopColor="#2FA85A" />
          <Stop offset={1} stopColor="#146C38" />
        </RadialGradient>
        <LinearGradient id={leafFill} x1="0%" y1="0%" x2="100%" y2="100%">
          <Stop offset={0} stopColor="#5CCB7E" />
          <Stop offset={1} stopColor="#2A9A51" />
        </LinearGradient>
      </Defs>
      <Ellipse cx={60} cy={111} rx={34} ry={5} fill={SHADOW_INK} opacity={0.12} />
      <G fill={`url(#${leafFill})`}>
        <Path d="M6 15c20-3 34 8 31 30C16 48 5 35 6 15z" />
        <Path d="M116 105c-20 3-34-7-32-29 21-3 32 9 32 29z" />
      </G>
      <Circle cx={60} cy={60} r={42} fill={`url(#${globeFill})`} />
      <G fill="#C3F2D3" opacity={0.92}>
        <Path d="M36 41c3-6 10-11 18-12 4-.5 6 2.5 4 5.5s-6 2.5-6.5 6 3 4 1 7-6.5 1.5-8 5 2 5 .5 6.5-4.5-1.5-6.5-5S33 47 36 41z" />
        <Path d="M44 64c2.5-3 6.5-2.5 9.5-.5s8 3 7.5 7.5-5 6-7.5 9.5S52 89 49 90s-3.5-4-3-8-1-7-2.5-9.5S42 66.5 44 64z" />
        <Path d="M67 29c5-3 12-1 17 3 7 5.5 11.5 13 13 21 .8 4-2.5 5-4.5 2.5s-5-3-6 0 3 5.5 1.5 9.5-4.5 5-5.5 9.5-5 7.5-7.5 5-.5-8-2.5-11.5-8-3-8-9c0-4.5 4-6.5 8-6.5s6-2 4.5-4.5-6-.5-8-3 1-5-.5-7.5-5.5-6-1.5-8.5z" />
        <Path d="M86 77c2-2.5 5.5-3 6.5-.5s-1.5 7-4.5 8-4.5-4.5-2-7.5z" />
      </G>
      <Stroke d="M25 53a35.7 35.7 0 0 1 17-23.8" stroke={WHITE} strokeWidth={4} opacity={0.5} />
      <Path d="M88 29c-3-13 5-22 20-21 1 15-7 23-20 21z" fill="#2FA85A" />
      <Stroke d="M86 31l15-16" stroke="#146C38" strokeWidth={1.6} />
      <Path d="M31 88c2 12-6 20-20 18-1-13 8-21 20-18z" fill="#2FA85A" />
      <Stroke d="M33 86l-15 14" stroke="#146C38" strokeWidth={1.6} />
      <Sparkle x={104} y={51} reach={7} />
      <Sparkle x={20} y={68.5} reach={4.5} />
    </Canvas>
  );
}

function Sparkle({ x, y, reach }: { x: number; y: number; reach: number }) {
  return (
    <Path
      d="M0-1Q.2-.2 1 0 .2.2 0 1-.2.2-1 0-.2-.2 0-1z"
      transform={`translate(${x} ${y}) scale(${reach})`}
      fill="#FFD54F"
    />
  );
}
