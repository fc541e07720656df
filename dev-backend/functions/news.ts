/*
 * Records readers' reactions to news articles and passes their comments to the shared comment
 * thread. A reaction lives in a collection under its article, while the totals are kept on the
 * article itself, so both must change together.
 */
import type * as calls from '@/domain/news/calls';
import { NEWS_REACTIONS, type NewsReactionKind } from '@/domain/news/reactions';
import type { NewsArticle } from '@/domain/news/records';

import { collection, type Stored } from '../engine/collection';
import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { commentThread } from './comments';

export const articles = collection<Stored<NewsArticle, 'articleId'>>('news');

/**
 * Looking the article up first refuses an unknown id, so no comments or reactions are stored under
 * an article that does not exist.
 */
const pathOf = (articleId: string) => `news/${articles.require(articleId, 'Мэдээ олдсонгүй.').id}`;

export const newsComments = (articleId: string) => commentThread(pathOf(articleId), { articleId });

/** Kept under the reader's uid, which allows one for each account. */
const reactionsTo = (articleId: string) =>
  collection<{ kind: NewsReactionKind }>(`${pathOf(articleId)}/_reactions`);

function count(articleId: string, kind: NewsReactionKind, change: number): void {
  // The new total is worked out from the row as it stands, and a kind not counted before starts
  // from 0.
  articles.update(articleId, ({ reactionCounts }) => ({
    reactionCounts: { ...reactionCounts, [kind]: (reactionCounts?.[kind] ?? 0) + change },
  }));
}

export const newsFunctions: Handlers<typeof calls> = {
  reactToNews({ articleId, kind }, caller) {
    const { uid } = caller.require();
    if (!NEWS_REACTIONS.some((reaction) => reaction.kind === kind)) {
      refuse('invalid-argument', 'Хариу үйлдэл буруу байна.');
    }
    const reactions = reactionsTo(articleId);
    const earlier = reactions.get(uid)?.kind;
    // The earlier reaction is taken off in both cases, whether it is withdrawn or replaced. With
    // totals of 3 and 1, a reader who moves from the first kind to the second leaves 2 and 2;
    // repeating the first kind instead leaves 2 and 1.
    if (earlier) count(articleId, earlier, -1);
    if (earlier === kind) {
      reactions.delete(uid);
      return { kind: null };
    }
    reactions.set(uid, { kind });
    count(articleId, kind, 1);
    return { kind };
  },

  postNewsComment({ articleId, text }, caller) {
    const { uid } = caller.require();
    newsComments(articleId).post(uid, text);
  },

  deleteNewsComment({ articleId, commentId }, caller) {
    const account = caller.require();
    newsComments(articleId).remove(account, commentId);
  },
};
