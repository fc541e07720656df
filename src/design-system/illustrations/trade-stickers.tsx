import { Circle, G, Path, Rect } from 'react-native-svg';

import { Canvas, Ground, SHADOW_INK, Stroke, TogrogSign, WHITE, type StickerProps } from './canvas';

export function StickerStar({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cy={58} rx={15} />
      <Path
        d="M32 8l7.9 14.6 16.4 3-11.5 12.1L47 54.1 32 47l-15 7.1 2.2-16.4L7.7 25.6l16.4-3z"
        fill="#FFC933"
        stroke="#F2A516"
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <Stroke d="M32.3 17.5l4.8 8.9 7.4 1.4" stroke="#FFF1BF" strokeWidth={2.4} />
      <Circle cx={24.5} cy={29.5} r={1.7} fill="#FFF7D6" />
    </Canvas>
  );
}

export function StickerShop({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground />
      <Stroke d="M23.5 22v-5.5a8.5 8.5 0 0 1 17 0V22" stroke="#C2410C" strokeWidth={3.2} />
      <Path
        d="M17 19h30a3 3 0 0 1 3 2.8l2 29.4a5 5 0 0 1-5 5.3H17a5 5 0 0 1-5-5.3l2-29.4a3 3 0 0 1 3-2.8z"
        fill="#FF8A3D"
      />
      <Path d="M17 19h30a3 3 0 0 1 3 2.8l.4 5.7H13.6l.4-5.7a3 3 0 0 1 3-2.8z" fill="#F4731F" />
      <Circle cx={23.5} cy={23.3} r={1.9} fill="#C2410C" />
      <Circle cx={40.5} cy={23.3} r={1.9} fill="#C2410C" />
      <Path d="M24.5 49.5C20.5 39 28 32.5 41 33c.5 13-6 20.5-16.5 16.5z" fill={WHITE} />
      <Stroke d="M24.5 49.5l10.5-10.5" stroke="#FF8A3D" strokeWidth={1.7} />
    </Canvas>
  );
}

export function StickerTag({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cy={59} />
      <G transform="rotate(-45 33 30)">
        <Path
          d="M16.5 16h32a5 5 0 0 1 5 5v20a5 5 0 0 1-5 5h-32a5 5 0 0 1-3.5-1.5l-10-10a5 5 0 0 1 0-7l10-10a5 5 0 0 1 3.5-1.5z"
          fill="#FFB020"
        />
        <Path d="M16.5 16h32a5 5 0 0 1 5 5h-44l3.5-3.5a5 5 0 0 1 3.5-1.5z" fill="#FFC95C" />
        <Circle cx={46.5} cy={30.5} r={3.2} fill={WHITE} />
        <TogrogSign x={33} y={36} fontSize={17} fill={WHITE} />
      </G>
    </Canvas>
  );
}

export function StickerDevice({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cy={58} />
      <Path d="M7 44V15.5A3.5 3.5 0 0 1 10.5 12h36a3.5 3.5 0 0 1 3.5 3.5V44z" fill="#64748B" />
      <Rect x={10.2} y={15.2} width={36.6} height={25.3} rx={1.5} fill="#CBD5E1" />
      <Path d="M3.5 43.5h50v2a4 4 0 0 1-4 4H6.5a4 4 0 0 1-4-4v-1a1 1 0 0 1 1-1z" fill="#94A3B8" />
      <Rect x={37} y={21.5} width={22} height={35.5} rx={5} fill={SHADOW_INK} />
      <Rect x={39.3} y={24.3} width={17.4} height={26.2} rx={2.7} fill="#3B82F6" />
      <Stroke
        d="M54 26.5l-4 4.5.8 3-4.3 3.5M46.5 37.5l-4.5-1.2M46.5 37.5l1.2 4.5-3.7 5.5M50.8 34l3.7 2.5"
        stroke={WHITE}
        strokeWidth={1.4}
        opacity={0.95}
      />
      <Circle cx={48} cy={53.7} r={1.3} fill={WHITE} />
    </Canvas>
  );
}

export function StickerCash({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={22} />
      <Rect x={7} y={9} width={25} height={45} rx={5} fill="#37474F" />
      <Rect x={9.7} y={12.5} width={19.6} height={34} rx={2.3} fill="#90CAF9" />
      <Stroke d="M22.5 15l-5 8 5 3.5-6 9" stroke={WHITE} strokeWidth={1.6} opacity={0.75} />
      <Circle cx={19.5} cy={50.2} r={1.6} fill="#B0BEC5" />
      <Path
        d="M39 21h14v2.5c0 2 4 3 4 7.5v18a5 5 0 0 1-5 5H40a5 5 0 0 1-5-5V31c0-4.5 4-5.5 4-7.5z"
        fill="#7FD1C4"
        opacity={0.9}
      />
      <Rect x={37} y={16.5} width={18} height={5.5} rx={2} fill="#4FA79A" />
      <Rect x={39} y={31} width={14} height={10} rx={2} fill={WHITE} />
      <Circle cx={34} cy={47} r={9.5} fill="#FFC933" stroke="#F2A516" strokeWidth={2} />
      <TogrogSign x={34} y={51} fontSize={11} fill="#8A5B00" />
    </Canvas>
  );
}

export function StickerWallet({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={22} />
      <G transform="rotate(-10 30 22)">
        <Rect x={13} y={10} width={35} height={22} rx={3} fill="#A8E6C1" />
        <Circle cx={30.5} cy={18.5} r={4.5} fill="#6FCF97" />
      </G>
      <Rect x={8} y={22} width={46} height={34.5} rx={6} fill="#1E9E57" />
      <Rect x={39} y={33} width={18} height={13} rx={5} fill="#15703A" />
      <Circle cx={46} cy={39.5} r={2.8} fill="#FFC933" />
    </Canvas>
  );
}

export function StickerReport({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={19} />
      <Rect
        x={12}
        y={7}
        width={40}
        height={48.5}
        rx={5}
        fill={WHITE}
        stroke="#CFD8DC"
        strokeWidth={2}
      />
      <Path d="M11 18v-6a6 6 0 0 1 6-6h30a6 6 0 0 1 6 6v6z" fill="#2A2F72" />
      <Rect x={17.5} y={10.7} width={17} height={2.8} rx={1.4} fill={WHITE} opacity={0.7} />
      <Rect x={18.5} y={34} width={7} height={14} rx={1.7} fill="#5A93F2" />
      <Rect x={28.5} y={27} width={7} height={21} rx={1.7} fill="#2FA85A" />
      <Rect x={38.5} y={22} width={7} height={26} rx={1.7} fill="#FFC933" />
      <Stroke d="M17.5 50.3h29" stroke="#90A4AE" strokeWidth={1.6} />
    </Canvas>
  );
}

export function StickerClock({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground />
      <Circle cx={33} cy={30.5} r={24} fill="#2B3F8F" />
      <Circle cx={33} cy={30.5} r={19} fill={WHITE} />
      <Stroke
        d="M33 14.5V17M49 30.5h-2.5M33 46.5V44M17 30.5h2.5"
        stroke="#A9B5DD"
        strokeWidth={2}
      />
      <Stroke d="M33 20.5v10l8 5" stroke="#2B3F8F" strokeWidth={3} />
      <Circle cx={33} cy={30.5} r={2.6} fill="#E94E3C" />
      <Circle cx={15.5} cy={46.5} r={10} fill="#34A853" />
      <Stroke
        d="M10.7 47.8a5 5 0 1 0 1.3-4.8l-1.5 1.5M10.3 41.3v3.4h3.4"
        stroke={WHITE}
        strokeWidth={1.8}
      />
    </Canvas>
  );
}
