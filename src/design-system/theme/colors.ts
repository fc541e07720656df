type Rgb = readonly [red: number, green: number, blue: number];

/** The WCAG AA ratio for normal text. */
const READABLE_CONTRAST = 4.5;
const DARKEN_STEP = 0.02;

function parseHex(color: string): Rgb | undefined {
  const digits = color.replace('#', '');
  const value = Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  if (Number.isNaN(value)) return undefined;
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255];
}

function linear(channel: number) {
  const value = channel / 255;
  return value <= 0.03928 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
}

function contrastWithWhite([red, green, blue]: Rgb) {
  const luminance = 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
  return 1.05 / (luminance + 0.05);
}

const scale = ([red, green, blue]: Rgb, by: number): Rgb => [red * by, green * by, blue * by];

const toHex = (rgb: Rgb) =>
  `#${rgb.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`;

function darkenForWhiteText(color: string) {
  const rgb = parseHex(color);
  if (!rgb) return color;
  let factor = 1;
  while (contrastWithWhite(scale(rgb, factor)) < READABLE_CONTRAST) factor -= DARKEN_STEP;
  return factor === 1 ? color : toHex(scale(rgb, factor));
}

const fills = new Map<string, string>();

/** The colour, darkened just enough for white text on it to be readable. */
export function fillForWhiteText(color: string): string {
  const fill = fills.get(color) ?? darkenForWhiteText(color);
  fills.set(color, fill);
  return fill;
}

/** A hex colour at an opacity; nothing when the colour is not written in hex. */
export function withAlpha(color: string, alpha: number): string | undefined {
  const rgb = parseHex(color);
  return rgb && `rgba(${rgb.join(',')},${alpha})`;
}
