import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** Undefined when none is stored, and null when what is stored is no date. */
const storedDate = v.optional(
  v.pipe(
    v.unknown(),
    v.transform((stored) =>
      stored === null ? undefined : (v.parse(field.maybeDate(), stored) ?? null),
    ),
  ),
);

/** `news/{articleId}`. Each `…En` text is the English companion of a Mongolian one. */
export const articleRecord = record('articleId', {
  articleId: field.text(),
  title: field.text(),
  titleEn: field.maybeText(),
  excerpt: field.maybeText(),
  excerptEn: field.maybeText(),
  body: field.text(),
  bodyEn: field.maybeText(),
  category: field.maybeText(),
  categoryEn: field.maybeText(),
  tags: field.list(v.string()),
  authorName: field.maybeText(),
  facebookUrl: field.maybeText(),
  coverUrl: field.maybeText(),
  order: field.maybeNumber(),
  published: field.flag(),
  pinned: field.flag(),
  publishedAt: storedDate,
  createdAt: field.maybeDate(),
  /** Readers by `NewsReactionKind`. */
  reactionCounts: field.table(v.number()),
});
export type NewsArticle = RecordOf<typeof articleRecord>;
