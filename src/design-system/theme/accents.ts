import { TOKENS } from './tokens';

/** A strong colour for text, icons and fills, with the tint that goes behind it. */
export interface Accent {
  readonly fg: string;
  readonly soft: string;
}

/** Every colour pair of the palette, by its tone name. */
export const TONES = {
  amber: { fg: TOKENS.amber, soft: TOKENS.amberSoft },
  blue: { fg: TOKENS.blue, soft: TOKENS.blueSoft },
  brand: { fg: TOKENS.brand, soft: TOKENS.brandSoft },
  coral: { fg: TOKENS.coral, soft: TOKENS.coralSoft },
  green: { fg: TOKENS.green, soft: TOKENS.greenSoft },
  navy: { fg: TOKENS.brandNavy, soft: TOKENS.navySoft },
  neutral: { fg: TOKENS.inkMuted, soft: TOKENS.chipBg },
  red: { fg: TOKENS.red, soft: TOKENS.redSoft },
  teal: { fg: TOKENS.teal, soft: TOKENS.tealSoft },
  violet: { fg: TOKENS.violet, soft: TOKENS.violetSoft },
} as const satisfies Record<string, Accent>;

export type Tone = keyof typeof TONES;

/** The pair of a route group or an account type; the household's coral for any other. */
export function roleAccent(role?: string | null): Accent {
  switch (role) {
    case 'child':
      return TONES.violet;
    case 'collector':
      return TONES.navy;
    case 'org':
      return TONES.blue;
    case 'ctr':
    case 'center':
      return TONES.green;
    default:
      return TONES.coral;
  }
}

export const USER_ACCENT = roleAccent('user');
export const ORG_ACCENT = roleAccent('org');
export const CTR_ACCENT = roleAccent('ctr');
export const PUPIL_ACCENT = roleAccent('child');
export const COLLECTOR_ACCENT = roleAccent('collector');

/** Marks handing in recyclables, where the account earns. */
export const EARN_ACCENT: Accent = TONES.brand;

/** Marks the paid waste haul. */
export const SPEND_ACCENT: Accent = TONES.amber;

type AccentCycle = readonly [Accent, ...Accent[]];

const SUPPORT_ACCENTS: AccentCycle = [
  TONES.teal,
  TONES.blue,
  TONES.amber,
  TONES.brand,
  TONES.coral,
];

const supportAccentsFor = (role: string): AccentCycle => [
  roleAccent(role),
  TONES.teal,
  TONES.amber,
];

const cycle = (accents: AccentCycle, index: number) =>
  accents.at(index % accents.length) ?? accents[0];

/** Colours the items of a list by their position. */
export const supportAccent = (index: number) => cycle(SUPPORT_ACCENTS, index);

/** Colours the items of a role's list by their position, the role's own pair first. */
export const supportAccentFor = (role: string, index: number) =>
  cycle(supportAccentsFor(role), index);
