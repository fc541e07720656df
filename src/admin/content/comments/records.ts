import { field, record, type RecordOf } from '@/core/backend/fields';

/** A document of any `comments` collection, under an article or a course. */
export const anyCommentRecord = record('commentId', {
  commentId: field.text(),
  documentPath: field.text(),
  articleId: field.text(),
  courseId: field.text(),
  authorName: field.text(),
  text: field.text(),
  createdAt: field.maybeDate(),
});
export type AnyComment = RecordOf<typeof anyCommentRecord>;

export const KIND_LABELS = { news: 'Мэдээ', course: 'Сургалт' };
export type CommentKind = keyof typeof KIND_LABELS;

export const kindOf = ({ articleId }: AnyComment): CommentKind => (articleId ? 'news' : 'course');

/** The article or course that holds the comment. A course's comment need not name it. */
export function parentIdOf({ articleId, courseId, documentPath }: AnyComment): string {
  return articleId || courseId || (documentPath.split('/').at(-3) ?? '');
}
