import { useEditor, useStaffAction, type Editor } from '@/admin/kit';
import { uploadCover } from '@/admin/kit/uploads/cover';
import { NO_CONNECTION } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';
import type { NewsArticle } from '@/domain/news/records';

import {
  BLANK_ARTICLE,
  draftOf,
  draftProblem,
  fieldsToSend,
  type ArticleDraft,
} from './article-rules';
import { adminDeleteNews, adminUpsertNews } from './calls';
import { fetchPinned, useArticles } from './queries';

export type NewsEditor = Editor<NewsArticle, ArticleDraft>;

const sendSwitch = (
  { articleId, title, body, order }: NewsArticle,
  change: { published: boolean } | { pinned: boolean },
) => adminUpsertNews({ articleId, title, body, order, ...change });

/** Keeps at most one article pinned. */
function usePinning({ list, page, fetch }: NewsEditor) {
  const t = useT();
  const toast = useToast();

  async function turnOver(article: NewsArticle) {
    if (!list.confirmed) throw new Error(NO_CONNECTION);
    const pinned = !article.pinned;
    const current = await fetch(article.articleId);
    const rivals = pinned ? await fetchPinned() : [];
    for (const rival of rivals) await sendSwitch(rival, { pinned: false });
    await sendSwitch(current, { pinned });
    toast.success(pinned ? t('Дээр бэхлэгдлээ') : t('Бэхэлгээ авагдлаа'));
  }

  return useStaffAction(turnOver, { page, failed: 'Шинэчлэхэд алдаа гарлаа.' });
}

export function useNewsEditor() {
  const t = useT();

  const editor: NewsEditor = useEditor({
    ...useArticles(),
    blank: BLANK_ARTICLE,
    valuesOf: draftOf,
    check: draftProblem,
    async save(draft, { id, upload }) {
      const cover = await uploadCover(draft.cover, `news/${id}`, upload);
      return (values, live) =>
        adminUpsertNews({ articleId: id, ...fieldsToSend(values, live?.publishedAt), ...cover });
    },
    saved: t('Мэдээ хадгалагдлаа'),
    switching: {
      isOn: ({ published }) => published,
      act: (article, published) => sendSwitch(article, { published }),
      done: t('Мэдээ хадгалагдлаа'),
    },
    removal: {
      act: ({ articleId }) => adminDeleteNews({ articleId }),
      done: t('Мэдээ устгагдлаа'),
    },
  });

  return { editor, pinning: usePinning(editor) };
}
