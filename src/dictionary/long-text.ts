/** A text too long to write twice: screens show `t(text.mn)`, and the dictionary is keyed by it. */
export interface LongText {
  mn: string;
  en: string;
}
