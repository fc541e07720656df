/*
 * Creates, updates and deletes news articles under ids given by the caller. The first save with an
 * id creates the article and later saves change it.
 */
import type * as calls from '@/admin/content/news/calls';

import { now } from '../../engine/clock';
import { deleteMediaFolder } from '../../engine/files';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { articles } from '../news';
import { staffFunction } from './staff-function';

/**
 * Used on creation alone, beneath the given fields, so a later save does not empty the reaction
 * counts.
 */
const UNSET = { published: false, pinned: false, tags: [], reactionCounts: {} };

export const newsEditorFunctions: Handlers<typeof calls> = {
  adminUpsertNews: staffFunction(({ articleId, publishedAt, ...fields }) => {
    if (!fields.title) refuse('invalid-argument', 'Гарчиг оруулна уу.');
    if (!fields.body) refuse('invalid-argument', 'Агуулга оруулна уу.');
    if (articles.get(articleId)) articles.update(articleId, fields);
    else articles.set(articleId, { ...UNSET, createdAt: now(), ...fields });
    // Left out, the stored date stays as it was.
    if (publishedAt !== undefined)
      articles.update(articleId, { publishedAt: new Date(publishedAt) });
  }),

  adminDeleteNews: staffFunction(({ articleId }) => {
    // An unknown id stops here, before the article's tree and its pictures are deleted.
    articles.require(articleId, 'Мэдээ олдсонгүй.');
    articles.deleteTree(articleId);
    deleteMediaFolder(`news/${articleId}`);
  }),
};
