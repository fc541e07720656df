import type { LongText } from '../long-text';

/** One part of a policy: its heading and its text, in each language. */
export interface PolicyPart {
  mn: readonly [heading: string, text: string];
  en: readonly [heading: string, text: string];
}

/** The parts under bold numbered headings, a blank line apart. */
export function policyBody(parts: readonly PolicyPart[]): LongText {
  const write = (lang: keyof PolicyPart) =>
    parts
      .map(({ [lang]: [heading, text] }, index) => `**${index + 1}. ${heading}**\n${text}`)
      .join('\n\n');
  return { mn: write('mn'), en: write('en') };
}

/** A part's text as a list of bold terms with their explanations, set off by blank lines. */
export function termList(terms: Record<string, string>, closing?: string): string {
  const lines = Object.entries(terms).map(
    ([term, explanation]) => `\n· **${term}** — ${explanation}`,
  );
  return lines.join('') + (closing ? `\n\n${closing}` : '');
}
