import { serverFunction } from '@/core/backend/server-function';

/** Creates the article under its id, or changes the fields named and keeps the others. */
export const adminUpsertNews = serverFunction<{
  articleId: string;
  title: string;
  excerpt?: string;
  body: string;
  titleEn?: string;
  excerptEn?: string;
  bodyEn?: string;
  categoryEn?: string;
  coverUrl?: string;
  coverPublicId?: string;
  order?: number;
  published?: boolean;
  /** Epoch milliseconds; stored as a timestamp. */
  publishedAt?: number;
  pinned?: boolean;
  category?: string;
  tags?: string[];
  authorName?: string;
  /** An empty text removes the link. */
  facebookUrl?: string;
}>('adminUpsertNews', 'save');

export const adminDeleteNews = serverFunction<{ articleId: string }>('adminDeleteNews');
