import { serverFunction } from '@/core/backend/server-function';

import type { NewsReactionKind } from './reactions';

/** Returns the reader's reaction after the call: none when the same kind was sent again. */
export const reactToNews = serverFunction<
  { articleId: string; kind: NewsReactionKind },
  { kind?: NewsReactionKind | null }
>('reactToNews');

export const postNewsComment = serverFunction<{ articleId: string; text: string }>(
  'postNewsComment',
);

export const deleteNewsComment = serverFunction<{ articleId: string; commentId: string }>(
  'deleteNewsComment',
);
