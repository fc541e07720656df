import { Circle, G, Path, Rect } from 'react-native-svg';

import { Canvas, Ground, RecycleMark, SHADOW_INK, Stroke, type StickerProps } from './canvas';

const SKIN = '#F3C39B';
const HAIR = '#3A2A21';

/** Head and shoulders in a coral top, standing on the middle of the canvas. */
function Adult() {
  return (
    <>
      <Path
        d="M12 54.5C12 42.5 20 35 32 35s20 7.5 20 19.5a3 3 0 0 1-3 3H15a3 3 0 0 1-3-3z"
        fill="#E4693F"
      />
      <Path d="M12 54.5C12 42.5 20 35 32 35v22.5H15a3 3 0 0 1-3-3z" fill="#F08157" />
      <Path
        d="M24.5 36.1a26 26 0 0 1 15 0c-1.3 3.2-4 4.9-7.5 4.9s-6.2-1.7-7.5-4.9z"
        fill="#FBE7DF"
      />
      <Rect x={28} y={29} width={8} height={9} rx={4} fill={SKIN} />
      <Circle cx={32} cy={21} r={12} fill={SKIN} />
      <Path
        d="M19.9 22C18 12 24 6.5 32 6.5S46 12 44.1 22c-2.2-1.6-3.6-4-4.2-6.6-4 2.3-10.5 3-16.4 2-.6 1.9-1.8 3.4-3.6 4.6z"
        fill={HAIR}
      />
      <Circle cx={27.6} cy={22.5} r={1.4} fill={HAIR} />
      <Circle cx={36.4} cy={22.5} r={1.4} fill={HAIR} />
      <Stroke d="M28.7 27a4.3 4.3 0 0 0 6.6 0" stroke="#C8784E" strokeWidth={1.6} />
    </>
  );
}

export function StickerPerson({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={20} />
      <Adult />
      <Circle cx={32} cy={50.5} r={9} fill="#2FA85A" />
      <RecycleMark x={24.4} y={42.4} scale={0.63} />
    </Canvas>
  );
}

function Companion({ x, head, top }: { x: number; head: string; top: string }) {
  return (
    <G transform={`translate(${x} 0)`}>
      <Path
        d="M-11.5 49.5c0-9 4.5-15 11.5-15s11.5 6 11.5 15A2.5 2.5 0 0 1 9 52H-9a2.5 2.5 0 0 1-2.5-2.5z"
        fill={top}
      />
      <Circle cy={25.5} r={7.2} fill={head} />
    </G>
  );
}

export function StickerAbout({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={25} />
      <Companion x={14} head="#5A93F2" top="#2F6BDE" />
      <Companion x={50} head="#43C06F" top="#2FA85A" />
      <G transform="translate(6.4 11) scale(.8)">
        <Adult />
      </G>
    </Canvas>
  );
}

export function StickerChild({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground />
      <Circle cx={19.5} cy={23.5} r={2.7} fill="#F6C89A" />
      <Circle cx={44.5} cy={23.5} r={2.7} fill="#F6C89A" />
      <Circle cx={32} cy={22} r={12.5} fill="#F6C89A" />
      <Path
        d="M19.4 22C18.4 13 24 7.7 31 7.5c.6-1.8 2.3-3 4.6-3-.8 1-1.1 2-1 3.2 6.4 1 10.9 6 10 14.3-1.7-1-2.9-2.7-3.5-4.7-2.3 1-5 .7-6.8-.8-3 2-7.6 2.2-11.3.9-.6 2-1.9 3.6-3.6 4.6z"
        fill="#5A3E2B"
      />
      <Circle cx={27.3} cy={23.3} r={1.5} fill={SHADOW_INK} />
      <Circle cx={36.7} cy={23.3} r={1.5} fill={SHADOW_INK} />
      <Stroke d="M28.6 27.8a4.2 4.2 0 0 0 6.8 0" stroke={SHADOW_INK} strokeWidth={1.4} />
      <Path
        d="M16 53.5C16 42 22 34.2 32 34.2S48 42 48 53.5a3 3 0 0 1-3 3H19a3 3 0 0 1-3-3z"
        fill="#6D4FD0"
      />
      <Path
        d="M25.5 45h13a1.5 1.5 0 0 1 1.5 1.4l.7 9a2.4 2.4 0 0 1-2.4 2.6H25.7a2.4 2.4 0 0 1-2.4-2.6l.7-9a1.5 1.5 0 0 1 1.5-1.4z"
        fill="#ECE7FB"
      />
      <Stroke d="M28.3 48v-4a3.7 3.7 0 0 1 7.4 0v4" stroke="#4A32A0" strokeWidth={1.8} />
    </Canvas>
  );
}

function Windows({ columns, rows }: { columns: number[]; rows: number[] }) {
  return rows.flatMap((y) =>
    columns.map((x) => (
      <Rect key={`${x} ${y}`} x={x} y={y} width={4.6} height={5.4} rx={1.1} fill="#D8E9FF" />
    )),
  );
}

export function StickerOrg({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={24} />
      <Path d="M8 55V31a3 3 0 0 1 3-3h17v27z" fill="#4C86E0" />
      <Path d="M8 32v-1a3 3 0 0 1 3-3h17v4z" fill="#6FA2EE" />
      <Windows columns={[11.5, 18.8]} rows={[35.5, 44]} />
      <Path d="M27 55V19a3 3 0 0 1 3-3h23a3 3 0 0 1 3 3v36z" fill="#2F6BDE" />
      <Path d="M27 20.5V19a3 3 0 0 1 3-3h23a3 3 0 0 1 3 3v1.5z" fill="#4C86E0" />
      <Windows columns={[31.5, 39.2, 46.9]} rows={[24.5, 33]} />
      <Path d="M36.5 55V44.5a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2V55z" fill="#1E4FA8" />
      <Rect x={39} y={45} width={5} height={3.6} rx={0.9} fill="#D8E9FF" />
      <Rect x={37} y={4} width={1.9} height={12} rx={0.9} fill="#1E4FA8" />
      <Path d="M38.9 8.7C41 3.5 46.5 3 52 6c-2.5 6-8.5 7.5-13.1 2.7z" fill="#2FA85A" />
      <Rect x={5.5} y={53.5} width={53} height={3.2} rx={1.6} fill="#5E94E8" />
    </Canvas>
  );
}

export function StickerCenter({ size }: StickerProps) {
  return (
    <Canvas size={size}>
      <Ground rx={26} />
      <Path
        d="M5.5 23L32 9.5 58.5 23z"
        fill="#1E8A45"
        stroke="#1E8A45"
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path d="M8 25h48v29a2.5 2.5 0 0 1-2.5 2.5h-43A2.5 2.5 0 0 1 8 54z" fill="#E3F4E8" />
      <Rect x={8} y={25} width={48} height={3.5} fill="#BFE6CB" />
      <Rect x={8} y={25} width={48} height={1.7} fill="#43C06F" opacity={0.5} />
      <Circle cx={26} cy={41} r={13.4} fill="#2FA85A" />
      <RecycleMark x={15} y={29} scale={0.92} />
      <Path d="M42 56.5V39a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2v17.5z" fill="#1E8A45" />
      <Stroke d="M44.5 43h6M44.5 48.5h6" stroke="#15703A" strokeWidth={1.6} />
      <Circle cx={51} cy={16.5} r={8} fill="#FFC933" stroke="#F2A516" strokeWidth={1.8} />
      <Stroke d="M47.7 13.3h6.6M51 13.3v7.2" stroke="#8A5A06" strokeWidth={1.9} />
    </Canvas>
  );
}
