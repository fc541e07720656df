import { ICON_COMPONENTS, type IconKey } from './glyphs';
import { ICON_RULES, ICON_TERMS, type IconTerm } from './icon-terms';

/** A material, or a pupil's item or a device shaped like one. */
export interface IconSubject {
  icon?: string;
  name?: string;
  category?: string;
}

const TERMS_LONGEST_FIRST = [...ICON_TERMS].sort(([a], [b]) => b.length - a.length);

/** Whether a stored icon value is exactly one of the catalogue's keys. */
export function looksLikeIconKey(value: string | undefined): value is IconKey {
  return value !== undefined && Object.hasOwn(ICON_COMPONENTS, value);
}

/** Whether a stored icon value holds an emoji. */
export function isEmoji(value: string): boolean {
  return /\p{Emoji_Presentation}/u.test(value);
}

/** Latin terms must be whole words; Mongolian ones take suffixes, so they match anywhere. */
function firstHit(table: readonly IconTerm[], text: string): IconKey | undefined {
  const lower = text.toLowerCase();
  const latinWords = new Set(lower.split(/\W+/));
  return table.find(([term]) =>
    /^\w+$/.test(term) ? latinWords.has(term) : lower.includes(term),
  )?.[1];
}

/** The record's own catalogue key, else the one that its name or category suggests. */
export function iconKeyForMaterial({ icon, name = '', category = '' }: IconSubject): IconKey {
  if (looksLikeIconKey(icon)) return icon;
  return (
    firstHit(ICON_RULES, name) ??
    firstHit(ICON_RULES, category) ??
    firstHit(TERMS_LONGEST_FIRST, name) ??
    firstHit(TERMS_LONGEST_FIRST, category) ??
    'Package'
  );
}

/** What a material's tile shows: its own emoji, else a catalogue key. */
export function effectiveIconId(subject: IconSubject): string {
  return subject.icon && isEmoji(subject.icon) ? subject.icon : iconKeyForMaterial(subject);
}
