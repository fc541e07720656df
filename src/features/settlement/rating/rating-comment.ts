/** What a rater can praise, in display order. */
export const PRAISES = [
  { id: 'onTime', label: 'Цагтаа ирсэн' },
  { id: 'polite', label: 'Эелдэг' },
  { id: 'fairWeigh', label: 'Зөв жинлэсэн' },
  { id: 'quick', label: 'Хурдан' },
  { id: 'careful', label: 'Болгоомжтой' },
] as const;

export type PraiseId = (typeof PRAISES)[number]['id'];

/** The praise, in Mongolian whatever the rater's language, then the note. Undefined when empty. */
export function ratingComment(chosen: readonly PraiseId[], note: string): string | undefined {
  const praise = PRAISES.filter(({ id }) => chosen.includes(id)).map(({ label }) => label);
  return [praise.join(', '), note.trim()].filter(Boolean).join(' — ') || undefined;
}
