import { MAX_COMMENT_LENGTH, type ReaderComment } from '@/domain/comments/records';

import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import type { Account } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { nameOf, users } from '../engine/users';

/** A comment names its parent, so that a list of both kinds can tell them apart. */
type Parent = { courseId: string } | { articleId: string };

/** The comments under the document at `path`. */
export function commentThread(path: string, parent: Parent) {
  const comments = collection<Stored<ReaderComment, 'commentId'> & Parent>(`${path}/comments`);

  return {
    post(userUid: string, typed: string, createdAt = now()): void {
      const text = typeof typed === 'string' ? typed.trim() : '';
      if (text === '') refuse('invalid-argument', 'Сэтгэгдлээ бичнэ үү.');
      if (text.length > MAX_COMMENT_LENGTH) {
        refuse('invalid-argument', `Сэтгэгдэл ${MAX_COMMENT_LENGTH} тэмдэгтээс хэтрэхгүй.`);
      }
      const authorName = nameOf(users.require(userUid));
      comments.add({ ...parent, userUid, authorName, text, createdAt });
    },

    /** For its author, and for staff. */
    remove({ uid, type }: Account, commentId: string): void {
      const { userUid } = comments.require(commentId, 'Сэтгэгдэл олдсонгүй.');
      if (userUid !== uid && type !== 'admin') {
        refuse('permission-denied', 'Бусдын сэтгэгдлийг устгах эрхгүй.');
      }
      comments.delete(commentId);
    },
  };
}
