/** A text too long to write twice: screens show `t(text.mn)`, and the dictionary is keyed by it. */
export interface LongText {
  mn: string;
  en: string;
}

function isLongText(value: object): value is LongText {
  return 'mn' in value && typeof value.mn === 'string' && 'en' in value;
}

/** Every long text that a value holds, however deep. */
export function longTextsIn(value: unknown): LongText[] {
  if (typeof value !== 'object' || value === null) return [];
  return isLongText(value) ? [value] : Object.values(value).flatMap(longTextsIn);
}
