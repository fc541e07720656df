import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import {
  Canvas,
  Ground,
  RecycleMark,
  SHADOW_INK,
  Stroke,
  WHITE,
  type StickerProps,
} from './canvas';

export function StickerPin({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ellipse cx={32} cy={57} rx={11} ry={3} fill={SHADOW_INK} opacity={0.14} />
      <Path
        d="M30 56C24.5 50.5 12 37 12 25a20 20 0 0 1 40 0c0 12-12.5 25.5-18 31a2.8 2.8 0 0 1-4 0z"
        fill="#2F6BDE"
      />
      <Path
        d="M32 5a20 20 0 0 0-20 20c0 12 12.5 25.5 18 31a2.8 2.8 0 0 0 2 .8z"
        fill="#5A93F2"
        opacity={0.55}
      />
      <Circle cx={32} cy={25} r={12} fill={WHITE} />
      <Path d="M26.5 30.5C23.5 23 29 18 38.5 18.5c.5 9.5-4.5 15-12 12z" fill="#2FA85A" />
      <Stroke d="M26.5 30.5l7-7" stroke={WHITE} strokeWidth={1.3} />
    </Canvas>
  );
}

const AWNING_STRIPES = [0, 1, 2, 3, 4];

export function StickerDropoff({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={26} />
      <Path d="M14 20h42v34a2.5 2.5 0 0 1-2.5 2.5H14z" fill="#E3F4E8" />
      {AWNING_STRIPES.map((stripe) => (
        <Path
          key={stripe}
          d={`M${11 + stripe * 9.6} 12h9.6v10a4.8 4.8 0 0 1-9.6 0z`}
          fill={stripe % 2 === 0 ? '#2FA85A' : '#BFE6CB'}
        />
      ))}
      <Rect x={10} y={8.5} width={50} height={5} rx={2.5} fill="#1E8A45" />
      <Path d="M41 56.5V35a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2v21.5z" fill="#1E8A45" />
      <Rect x={21} y={32} width={15} height={11} rx={2} fill="#A9D5F7" />
      <Rect x={2.5} y={42} width={18.2} height={15.5} rx={2.2} fill="#D08C4C" />
      <RecycleMark x={6.2} y={45} scale={0.45} />
    </Canvas>
  );
}

const SCHOOL_WINDOWS = [11.5, 19, 40.4, 47.9];

export function StickerSchool({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={25} />
      <Rect x={31.1} y={4} width={1.8} height={14} rx={0.9} fill="#90A4AE" />
      <Path d="M32.9 4.5H44l-2.5 3.5 2.5 3.5H32.9z" fill="#E94E3C" />
      <G fill="#2A2F72">
        <Rect x={7} y={30} width={50} height={26.5} rx={3} />
        <Path d="M20 32v-7.5L32 15l12 9.5V32z" />
      </G>
      <Path d="M27 56.5V45a5 5 0 0 1 10 0v11.5z" fill="#FFC933" />
      {SCHOOL_WINDOWS.map((x) => (
        <Rect key={x} x={x} y={37} width={4.6} height={8} rx={1.1} fill="#A9D5F7" />
      ))}
    </Canvas>
  );
}
