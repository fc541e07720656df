import { field, record, type RecordOf } from '@/core/backend/fields';

/** A document of the `comments` under a course or a news article. Only the server writes it. */
export const commentRecord = record('commentId', {
  commentId: field.text(),
  userUid: field.text(),
  authorName: field.text(),
  text: field.text(),
  createdAt: field.maybeDate(),
});
export type ReaderComment = RecordOf<typeof commentRecord>;

/** In UTF-16 code units. */
export const MAX_COMMENT_LENGTH = 1000;
