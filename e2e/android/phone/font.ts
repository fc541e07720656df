import { readFileSync } from 'node:fs';

import { parse, type Font } from 'opentype.js';

/** Roboto's line, and the room that Android adds above and below a text, in em. */
export const LINE_HEIGHT = 1.172;
export const FONT_PADDING = 0.155;

const MONOSPACE_WIDTH = 0.6;
const EMOJI_WIDTH = 1.17;

const FACES = ['400Regular', '500Medium', '600SemiBold', '700Bold', '800ExtraBold', '900Black'];
const fonts = new Map<string, Font>();

function roboto(weight: number): Font {
  const face = FACES.find((name) => parseInt(name) >= weight) ?? '400Regular';
  let font = fonts.get(face);
  if (!font) {
    const file = require.resolve(`@expo-google-fonts/roboto/${face}/Roboto_${face}.ttf`);
    font = parse(new Uint8Array(readFileSync(file)).buffer);
    fonts.set(face, font);
  }
  return font;
}

/** The width of a character in Android's system font, in em, without kerning. */
export function characterWidth(character: string, weight: number, family?: string): number {
  if (family === 'monospace') return MONOSPACE_WIDTH;
  const font = roboto(weight);
  const { index, advanceWidth = 0 } = font.charToGlyph(character);
  if (index > 0) return advanceWidth / font.unitsPerEm;
  // What Roboto lacks comes from a fallback font.
  if (/\p{Default_Ignorable_Code_Point}|\n/u.test(character)) return 0;
  return /\p{Extended_Pictographic}/u.test(character) ? EMOJI_WIDTH : MONOSPACE_WIDTH;
}
