import type { TextStyle } from 'react-native';

/** The palette. Screens use these colours by name. */
export const TOKENS = {
  bg: '#F1EFE8',
  card: '#FFFFFF',
  ink: '#1A1A1A',
  inkMuted: '#6B6B6B',
  inkSubtle: '#9A968B',
  hairline: 'rgba(26,26,26,0.08)',
  hairlineStrong: 'rgba(26,26,26,0.14)',
  coral: '#D9603A',
  coralPressed: '#BE4F2B',
  coralSoft: '#FBE7DF',
  green: '#3B6D11',
  greenSoft: '#E4EED7',
  brand: '#3E8E41',
  brandPressed: '#34773A',
  brandSoft: '#E3F1E0',
  onBrand: '#FFFFFF',
  blue: '#2C6BC4',
  blueSoft: '#DCE7F6',
  teal: '#0E7C7B',
  tealSoft: '#D5ECEC',
  amber: '#B5731A',
  amberSoft: '#F6E6CB',
  price: '#B5731A',
  red: '#B5301A',
  redSoft: '#F6D9D2',
  chipBg: '#ECEAE2',
  stage: '#E4E1D8',
  cameraBg: '#0E0F0E',
  brandNavy: '#2A2F72',
  brandLeaf: '#23855A',
  bannerFrom: '#E3EEFA',
  bannerTo: '#E6F4EA',
  violet: '#6D4FD0',
  violetSoft: '#ECE7FB',
  navySoft: '#E4E6F5',
  gold: '#F2A516',
  goldFill: '#FFC933',
  goldSoft: '#FFF4D6',
  goldLine: '#F6DC8E',
} as const;

/** The staff console's chrome: its app bar, its menu and the strip behind the status bar. */
export const SIDE = '#3A4033';

/** A one-off text style that `TYPE` lacks: `font(19, '700', TOKENS.green, { lineHeight: 24 })`. */
export function font(
  fontSize: number,
  fontWeight: TextStyle['fontWeight'] = '400',
  color: string = TOKENS.ink,
  more?: TextStyle,
): TextStyle {
  return { fontSize, fontWeight, color, ...more };
}

/**
 * The text-style scale. Styles without a colour take their control's. To vary one, spread it:
 * `{ ...TYPE.strong, color: TOKENS.red }`.
 */
export const TYPE = {
  display: font(32, '600', TOKENS.ink, { letterSpacing: -1 }),
  titleLg: font(22, '600', TOKENS.ink, { letterSpacing: -0.6 }),
  title: font(20, '600', TOKENS.ink, { letterSpacing: -0.5 }),
  titleSm: font(18, '600', TOKENS.ink, { letterSpacing: -0.4 }),
  titleXs: font(17, '600', TOKENS.ink, { letterSpacing: -0.3 }),
  kpi: font(26, '500', TOKENS.ink, { letterSpacing: -0.8 }),
  money: font(17, '500', TOKENS.ink, { letterSpacing: -0.2 }),
  appBarTitle: font(16, '600', TOKENS.onBrand, { letterSpacing: -0.2 }),
  screenTitle: font(16, '500', TOKENS.ink, { letterSpacing: -0.3 }),
  button: { fontSize: 15, fontWeight: '500', letterSpacing: -0.2 },
  sectionHeader: font(14, '500', TOKENS.ink, { letterSpacing: -0.1 }),
  body: font(14, '400', TOKENS.ink, { letterSpacing: -0.1 }),
  bodySm: font(13, '400', TOKENS.ink, { letterSpacing: -0.1 }),
  chip: { fontSize: 13, fontWeight: '500', letterSpacing: -0.1 },
  caption: font(12, '400', TOKENS.inkMuted, { letterSpacing: -0.1 }),
  eyebrow: font(11.5, '400', TOKENS.inkSubtle, { letterSpacing: 0 }),
  pill: { fontSize: 11, fontWeight: '500', letterSpacing: 0 },
  tab: { fontSize: 10, fontWeight: '400' },

  // The title of a card or a sheet.
  headingLg: font(16, '600'),
  heading: font(15, '600'),
  headingSm: font(14.5, '600'),

  // What stands out in a row: a name, a sum, an action.
  strong: font(14, '600'),
  strongSm: font(13.5, '600'),
  strongXs: font(13, '600'),

  // A price or a count that must stand out further.
  boldLg: font(15, '700'),
  bold: font(13, '700'),
  boldSm: font(12, '700'),

  // A word or two in small type: a tag, a badge, a link.
  tagLg: font(12.5, '600'),
  tag: font(12, '600'),
  tagSm: font(11.5, '600'),
  tagXs: font(11, '600'),

  // The name of a row or a control, or a plain value.
  mediumLg: font(14, '500'),
  medium: font(13.5, '500'),
  mediumSm: font(13, '500'),
  mediumXs: font(12.5, '500'),

  // Running text without the letter spacing of `body`.
  plain: font(14),

  // A secondary line.
  mutedLg: font(13.5, '400', TOKENS.inkMuted),
  muted: font(13, '400', TOKENS.inkMuted),
  mutedSm: font(12.5, '400', TOKENS.inkMuted),
  mutedXs: font(12, '400', TOKENS.inkMuted),

  // Secondary text of several lines.
  proseLg: font(13.5, '400', TOKENS.inkMuted, { lineHeight: 20 }),
  prose: font(13, '400', TOKENS.inkMuted, { lineHeight: 19 }),
  proseSm: font(12.5, '400', TOKENS.inkMuted, { lineHeight: 18 }),

  // Small print.
  meta: font(11.5, '400', TOKENS.inkMuted),
  hint: font(11.5, '400', TOKENS.inkSubtle),
  hintSm: font(11, '400', TOKENS.inkSubtle),
} as const satisfies Record<string, TextStyle>;

/** Spacing steps. */
export const SP = { xs: 4, sm: 8, md: 12, lg: 16, xl: 20, xxl: 24 } as const;

/** Corner radii. */
export const RADIUS = { sm: 8, md: 12, lg: 16, xl: 20, pill: 999 } as const;

/** Widths at which a block stops growing and is centred. */
export const MAX_W = { content: 600, form: 480, sheet: 520, reading: 560 } as const;
