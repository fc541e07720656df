/** The reactions to an article, in the order of their buttons. A label is spoken, not shown. */
export const NEWS_REACTIONS = [
  { kind: 'love', emoji: '❤️', label: 'Таалагдлаа' },
  { kind: 'haha', emoji: '😄', label: 'Хөгжилтэй' },
  { kind: 'adore', emoji: '😍', label: 'Гайхалтай' },
  { kind: 'wow', emoji: '😮', label: 'Гайхмаар' },
  { kind: 'sad', emoji: '😢', label: 'Гунигтай' },
  { kind: 'poop', emoji: '💩', label: 'Муу' },
  { kind: 'angry', emoji: '😠', label: 'Ууртай' },
] as const;

export type NewsReactionKind = (typeof NEWS_REACTIONS)[number]['kind'];
