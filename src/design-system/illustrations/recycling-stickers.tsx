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

export function StickerRecycle({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground />
      <Path d="M14.5 20h35l-3.1 32a5 5 0 0 1-5 4.5H22.6a5 5 0 0 1-5-4.5z" fill="#2FA85A" />
      <Path d="M14.5 20h35l-.55 5.5h-33.9z" fill="#1E8A45" />
      <Stroke
        d="M25.5 14v-2.5a3 3 0 0 1 3-3h7a3 3 0 0 1 3 3V14"
        stroke="#1E8A45"
        strokeWidth={3.2}
      />
      <Rect x={11} y={13.5} width={42} height={8} rx={4} fill="#43C06F" />
      <Rect x={15.5} y={15.8} width={12} height={2.2} rx={1.1} fill={WHITE} opacity={0.45} />
      <RecycleMark x={21} y={29} scale={0.92} />
    </Canvas>
  );
}

export function StickerTruck({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cx={31} rx={24} />
      <Path d="M4 46V17a4 4 0 0 1 4-4h27.5a4 4 0 0 1 4 4v29z" fill="#2FA85A" />
      <Path d="M4 18.5V17a4 4 0 0 1 4-4h27.5a4 4 0 0 1 4 4v1.5z" fill="#43C06F" />
      <RecycleMark x={11.5} y={21} scale={0.85} />
      <Path d="M39.5 22.5h9.7a4 4 0 0 1 3.3 1.8l6.7 10a5 5 0 0 1 .8 2.7v9H39.5z" fill="#1E8A45" />
      <Path
        d="M44 26h4.6a1.5 1.5 0 0 1 1.25.7l4.6 6.9a.9.9 0 0 1-.75 1.4H44a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1z"
        fill="#D8EEFF"
      />
      <Path d="M60 38.5h-2.5a1.75 1.75 0 0 0 0 3.5H60z" fill="#FFD54F" />
      <Rect x={3} y={44} width={58} height={5.5} rx={2.5} fill="#15703A" />
      {[16, 47.5].map((cx) => (
        <G key={cx}>
          <Circle cx={cx} cy={50.5} r={6.3} fill="#263238" />
          <Circle cx={cx} cy={50.5} r={2.6} fill="#CFD8DC" />
        </G>
      ))}
    </Canvas>
  );
}

/** A map pin whose point rests on (x, y); 20 wide and 26 high at scale 1. */
function Pin({ x, y, scale, fill }: { x: number; y: number; scale: number; fill: string }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path
        d="M-1-.5C-3.8-3.3-10-10-10-16a10 10 0 0 1 20 0C10-10 3.8-3.3 1-.5a1.4 1.4 0 0 1-2 0z"
        fill={fill}
      />
      <Circle cy={-16} r={4} fill={WHITE} />
    </G>
  );
}

export function StickerRoute({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cy={59} rx={22} />
      <Path
        d="M7 19.5l16-5.5 18 5.5 15.5-5.3A2 2 0 0 1 59 16v33.5a3 3 0 0 1-2 2.8L41 57.5 23 52 7.5 57.3A2 2 0 0 1 5 55.5V22.3a3 3 0 0 1 2-2.8z"
        fill="#DDF3E4"
      />
      <Path d="M23 14l18 5.5v38L23 52z" fill="#C9ECD4" />
      <Stroke
        d="M14 46c3-10 9-12 14-7s18 9 19-6"
        stroke="#2F6BDE"
        strokeWidth={2.6}
        strokeDasharray="3.2 3.4"
      />
      <Circle cx={14} cy={46} r={4.5} fill="#2FA85A" />
      <Pin x={47} y={31} scale={0.95} fill="#E94E3C" />
    </Canvas>
  );
}

function Parcel({ x, y }: { x: number; y: number }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect width={12} height={10.5} rx={2} fill="#FF8A3D" />
      <Path d="M4.5 0h3v4.2a.6.6 0 0 1-.6.6H5.1a.6.6 0 0 1-.6-.6z" fill="#C2410C" />
    </G>
  );
}

export function StickerNearby({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Circle cx={32} cy={38} r={23} fill="#E3EDFF" />
      <Circle cx={32} cy={38} r={14.5} fill="#C7DAFF" />
      <Ellipse cx={32} cy={46} rx={6.5} ry={2.2} fill={SHADOW_INK} opacity={0.16} />
      <Pin x={32} y={46} scale={1.4} fill="#2F6BDE" />
      <Parcel x={5} y={36} />
      <Parcel x={44} y={45} />
    </Canvas>
  );
}

const QR_INK = '#1F2937';
const QR_MODULES = [
  [22.5, 24.5],
  [28.5, 24.5],
  [37.5, 24.5],
  [25.5, 32],
  [34.5, 37],
  [40.5, 37],
  [37.5, 43],
] as const;

function QrFinder({ x, y }: { x: number; y: number }) {
  return (
    <>
      <Rect x={x} y={y} width={9} height={9} rx={1.6} fill={QR_INK} />
      <Rect x={x + 2} y={y + 2} width={5} height={5} rx={0.8} fill={WHITE} />
      <Rect x={x + 3.2} y={y + 3.2} width={2.6} height={2.6} rx={0.5} fill={QR_INK} />
    </>
  );
}

export function StickerQr({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground cy={59} rx={14} />
      <Rect x={16.5} y={3} width={33} height={54.5} rx={7} fill={QR_INK} />
      <Rect x={28.5} y={5.4} width={9} height={1.8} rx={0.9} fill="#475569" />
      <Rect x={19.5} y={9.5} width={27} height={42} rx={3} fill={WHITE} />
      <QrFinder x={22.5} y={13} />
      <QrFinder x={34.5} y={13} />
      <QrFinder x={22.5} y={37} />
      {QR_MODULES.map(([x, y]) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={3} height={3} rx={0.6} fill={QR_INK} />
      ))}
      <Rect x={11.5} y={28.3} width={43} height={3} rx={1.5} fill="#34A853" />
    </Canvas>
  );
}
