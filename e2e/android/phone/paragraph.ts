import { characterWidth, FONT_PADDING, LINE_HEIGHT } from './font';
import { SCREEN } from './screen';
import { numberOf, stringOf, type Props, type ShadowNode } from './shadow-node';

/** Widths are rounded to pixels, which must not wrap a line that was measured to fit. */
const ROUNDING = 0.5;
const BREAKS_AFTER = /[ \n\-–—/]/;

/** What stands between two places where a line may break. */
interface Word {
  text: string;
  /** Of each character, without the spaces that follow. */
  widths: number[];
  spaceAfter: number;
}

/** A text with the size of everything in it, ready to be wrapped to any width. */
export interface Paragraph {
  text: string;
  words: Word[];
  fontSize: number;
  lineHeight: number;
  padding: number;
}

interface Span {
  text: string;
  style: Props;
}

function spansOf({ name, props, children }: ShadowNode, inherited: Props): Span[] {
  if (name === 'RCTRawText') return [{ text: String(props.text), style: inherited }];
  const own = Object.entries(props).filter(([, value]) => value !== null && value !== undefined);
  return children.flatMap((child) => spansOf(child, { ...inherited, ...Object.fromEntries(own) }));
}

function fontScaleOf({ allowFontScaling, maxFontSizeMultiplier }: Props) {
  if (allowFontScaling === false) return 1;
  return Math.min(SCREEN.fontScale, numberOf(maxFontSizeMultiplier) || Infinity);
}

function measure(spans: Span[]): Paragraph {
  const paragraph: Paragraph = { text: '', words: [], fontSize: 0, lineHeight: 0, padding: 0 };
  let word: Word | undefined;

  for (const { text, style } of spans) {
    const scale = fontScaleOf(style);
    const size = (numberOf(style.fontSize) ?? 14) * scale;
    const spacing = (numberOf(style.letterSpacing) ?? 0) * scale;
    const lineHeight = (numberOf(style.lineHeight) ?? 0) * scale;
    const weight = style.fontWeight === 'bold' ? 700 : Number(style.fontWeight) || 400;
    const padded = !lineHeight && style.includeFontPadding !== false;

    paragraph.text += text;
    paragraph.fontSize = Math.max(paragraph.fontSize, size);
    paragraph.lineHeight = Math.max(paragraph.lineHeight, lineHeight || size * LINE_HEIGHT);
    paragraph.padding = Math.max(paragraph.padding, padded ? size * FONT_PADDING : 0);

    for (const character of style.textTransform === 'uppercase' ? text.toUpperCase() : text) {
      const width = characterWidth(character, weight, stringOf(style.fontFamily)) * size + spacing;
      const last = word?.text.at(-1) ?? '';
      if (!word || last === '\n' || (BREAKS_AFTER.test(last) && !/[ \n]/.test(character))) {
        word = { text: '', widths: [], spaceAfter: 0 };
        paragraph.words.push(word);
      }
      word.text += character;
      if (character === ' ') word.spaceAfter += width;
      else word.widths.push(width);
    }
  }
  return paragraph;
}

const measured = new WeakMap<ShadowNode, Paragraph>();

/** What a text shows, or a field: its value, else its placeholder. */
export function paragraphOf(node: ShadowNode): Paragraph {
  const { name, props } = node;
  const typed = () => stringOf(props.text) || stringOf(props.placeholder) || ' ';
  const paragraph =
    measured.get(node) ??
    measure(name === 'RCTText' ? spansOf(node, {}) : [{ text: typed(), style: props }]);
  measured.set(node, paragraph);
  return paragraph;
}

/** Breaks a paragraph into lines as Android does: between words, and inside one that fits no line. */
export function wrap({ words, lineHeight, padding }: Paragraph, room: number, maxLines = Infinity) {
  const brokenWords: string[] = [];
  let [lines, x, widest] = [1, 0, 0];

  function startLine() {
    lines += 1;
    x = 0;
  }

  for (const { text, widths, spaceAfter } of words) {
    const wordWidth = widths.reduce((sum, width) => sum + width, 0);
    if (x + wordWidth > room + ROUNDING) {
      widest = room;
      if (x > 0) startLine();
    }
    // The last line that is shown ends in an ellipsis instead.
    if (wordWidth > room + ROUNDING && lines < maxLines) brokenWords.push(text.trim());
    for (const width of widths) {
      if (x > 0 && x + width > room + ROUNDING) startLine();
      x += width;
    }
    x += spaceAfter;
    widest = Math.max(widest, Math.min(x, room));
    if (text.endsWith('\n')) startLine();
  }

  const height = Math.min(lines, maxLines) * lineHeight + padding;
  return { width: widest, height, truncated: lines > maxLines, brokenWords };
}
