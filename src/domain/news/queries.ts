import { useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { byOrder } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';
import { commentRecord } from '@/domain/comments/records';

import { articleRecord } from './records';

const COMMENTS_SHOWN = 100;

/** The published articles in the staff's order; their dates play no part in it. */
export function useNews() {
  const { rows, ...status } = useLiveQuery(articleRecord, {
    from: ['news'],
    where: [['published', '==', true]],
  });
  const news = useSorted(rows, byOrder);
  return { news, ...status };
}

/** One article, published or not; null when it is missing or cannot be read. */
export function useArticle(articleId: string | undefined) {
  const { data: article, ...status } = useLiveDoc(articleRecord, ['news', articleId]);
  return { article, ...status };
}

/** The latest comments on an article, newest first. */
export function useNewsComments(articleId: string) {
  const { rows: comments, ...status } = useLiveQuery(
    commentRecord,
    {
      from: ['news', articleId, 'comments'],
      orderBy: ['createdAt', 'desc'],
      limit: COMMENTS_SHOWN,
    },
    { keepOnError: true },
  );
  return { comments, ...status };
}
