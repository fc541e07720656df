import { Circle, G, Path, Rect } from 'react-native-svg';

import { Canvas, Ground, Stroke, WHITE, type StickerProps } from './canvas';

export function StickerNews({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cy={58} rx={16} />
      <Rect x={20} y={7} width={34} height={44} rx={5} fill="#C9D5F5" transform="rotate(7 37 29)" />
      <Rect x={10} y={11} width={37} height={46} rx={5} fill="#2B3F8F" />
      <Rect x={15} y={16} width={27} height={16} rx={2.5} fill={WHITE} />
      <Stroke d="M18 28.7l5.5-6.5 5 5.5 3-2.7 4.5 3.7" stroke="#34A853" strokeWidth={2.2} />
      <Circle cx={37} cy={20.7} r={2.4} fill="#FFC933" />
      <Stroke d="M16 37h25M16 41.7h25M16 46.4h20" stroke={WHITE} strokeWidth={2.2} />
      <Stroke d="M16 51.1h12" stroke={WHITE} strokeWidth={2.2} opacity={0.65} />
    </Canvas>
  );
}

export function StickerCourse({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cy={59} rx={20} />
      <Path
        d="M32 34H8.5A2.5 2.5 0 0 0 6 36.5V53a2.5 2.5 0 0 0 2.5 2.5H24c3 0 5 2.5 8 2.5z"
        fill="#7B61FF"
      />
      <Path
        d="M32 34h23.5a2.5 2.5 0 0 1 2.5 2.5V53a2.5 2.5 0 0 1-2.5 2.5H40c-3 0-5 2.5-8 2.5z"
        fill="#6246EA"
      />
      <Path
        d="M32 34c-5-3.5-13-4.3-21-3.2a1.7 1.7 0 0 0-1.5 1.7v17.7a1.2 1.2 0 0 0 1.4 1.2c8-1 16.1-.3 21.1 3.1z"
        fill={WHITE}
      />
      <Path
        d="M32 34c5-3.5 13-4.3 21-3.2a1.7 1.7 0 0 1 1.5 1.7v17.7a1.2 1.2 0 0 1-1.4 1.2c-8-1-16.1-.3-21.1 3.1z"
        fill="#F1EEFF"
      />
      <Stroke
        d="M14 36.5c4.5-.4 9.5 0 13.5 1.5M14 41.2c4.5-.4 9.5 0 13.5 1.5M14 45.9c4.5-.4 9.5 0 13.5 1.5M50 36.5c-4.5-.4-9.5 0-13.5 1.5M50 41.2c-4.5-.4-9.5 0-13.5 1.5"
        stroke="#C4B8FF"
        strokeWidth={1.7}
      />
      <Path d="M21.5 17h21v8c0 2.6-4.7 4.5-10.5 4.5S21.5 27.6 21.5 25z" fill="#3B52A8" />
      <Path
        d="M32 6.5l20 8-20 8-20-8z"
        fill="#2B3F8F"
        stroke="#2B3F8F"
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Stroke d="M32 14.3l15.5 2.2V23" stroke="#FFC933" strokeWidth={1.6} />
      <Rect x={45.7} y={22} width={3.6} height={6} rx={1.8} fill="#FFC933" />
    </Canvas>
  );
}

const BOOKS = [
  { x: 8, y: 43, width: 48, cover: '#2F6BDE', strip: '#5A93F2', label: WHITE, opacity: 0.6 },
  { x: 14, y: 29.5, width: 40, cover: '#2FA85A', strip: '#43C06F', label: WHITE, opacity: 0.6 },
  { x: 12, y: 16, width: 34, cover: '#FFC933', strip: '#FFE08A', label: '#8A5B00', opacity: 0.5 },
];

export function StickerBooks({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={20} />
      {BOOKS.map(({ x, y, width, cover, strip, label, opacity }) => (
        <G key={cover} transform={`translate(${x} ${y})`}>
          <Rect width={width} height={13} rx={3.5} fill={cover} />
          <Path d={`M0 3.5A3.5 3.5 0 0 1 3.5 0h${width - 7}a3.5 3.5 0 0 1 3.5 3.5z`} fill={strip} />
          <Rect
            x={5}
            y={6.7}
            width={width / 3}
            height={2.8}
            rx={1.4}
            fill={label}
            opacity={opacity}
          />
        </G>
      ))}
    </Canvas>
  );
}

export function StickerHelp({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={19} />
      <Path
        d="M20 8h24a12 12 0 0 1 12 12v14a12 12 0 0 1-12 12H28.5l-10 8.5a1.5 1.5 0 0 1-2.5-1.1v-8.1A12 12 0 0 1 8 34V20A12 12 0 0 1 20 8z"
        fill="#E4693F"
      />
      <Path d="M20 8h24a12 12 0 0 1 12 12v1C43 28 21 28 8 21v-1A12 12 0 0 1 20 8z" fill="#F08157" />
      <Stroke
        d="M25.7 21.5a6.3 6.3 0 1 1 9.3 5.5c-1.9 1-3 2.1-3 4.3"
        stroke={WHITE}
        strokeWidth={3.4}
      />
      <Circle cx={32} cy={38} r={2.3} fill={WHITE} />
    </Canvas>
  );
}

export function StickerPlay({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={22} />
      <Rect x={6} y={9} width={52} height={38} rx={6} fill="#2F6BDE" />
      <Path d="M6 16v-1a6 6 0 0 1 6-6h40a6 6 0 0 1 6 6v1z" fill="#5A93F2" />
      <Rect x={10} y={18.5} width={44} height={24.5} rx={2.8} fill="#EAF1FE" />
      <Path
        d="M28.5 25.2l9.5 5.5-9.5 5.5z"
        fill="#2F6BDE"
        stroke="#2F6BDE"
        strokeWidth={3}
        strokeLinejoin="round"
      />
      <Rect x={27.5} y={47} width={9} height={6} fill="#1E4FA8" />
      <Rect x={19} y={52} width={26} height={4.5} rx={2.25} fill="#2F6BDE" />
    </Canvas>
  );
}

export function StickerShield({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={16} />
      <Path
        d="M30.7 6.3a4 4 0 0 1 2.6 0l17 6.2A4 4 0 0 1 53 16.3V29c0 13-8.5 22-19.5 27a3.6 3.6 0 0 1-3 0C19.5 51 11 42 11 29V16.3a4 4 0 0 1 2.7-3.8z"
        fill="#0E7C7B"
      />
      <Path
        d="M32 6.1v50.2a3.6 3.6 0 0 1-1.5-.3C19.5 51 11 42 11 29V16.3a4 4 0 0 1 2.7-3.8l17-6.2a4 4 0 0 1 1.3-.2z"
        fill="#149C9A"
      />
      <Rect x={22.5} y={27} width={19} height={15} rx={3.5} fill={WHITE} />
      <Stroke d="M26.7 28v-4.2a5.3 5.3 0 0 1 10.6 0V28" stroke={WHITE} strokeWidth={2.8} />
      <Path d="M30.9 35a2.3 2.3 0 1 1 2.2 0v2.5a1.1 1.1 0 0 1-2.2 0z" fill="#0E7C7B" />
    </Canvas>
  );
}
