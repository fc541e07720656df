import {
  UNCONFIRMED,
  useEditor,
  useLastingStaffAction,
  useRemoval,
  useRowSwitch,
  type Editor,
} from '@/admin/kit';
import { uploadCover } from '@/admin/kit/uploads/cover';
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
import { articleWrites, useAllArticles } from './queries';

export type NewsEditor = Editor<NewsArticle, ArticleDraft>;

const sendSwitch = (
  { articleId, title, body, order }: NewsArticle,
  change: { published: boolean } | { pinned: boolean },
) => adminUpsertNews({ articleId, title, body, order, ...change });

const setPinned = ({ articleId }: NewsArticle, pinned: boolean) =>
  articleWrites.change(articleId, (live) => sendSwitch(live, { pinned }));

/** Keeps at most one article pinned, so only one switch runs at a time. */
function usePinning({ list, page }: NewsEditor) {
  const t = useT();
  const toast = useToast();

  async function turnOver(article: NewsArticle) {
    const stale = list.rows.some(({ articleId }) => articleWrites.isStale(articleId));
    if (stale || !list.confirmed) throw new Error(UNCONFIRMED);
    const pinned = !article.pinned;
    const rivals = pinned ? list.rows.filter((row) => row.pinned) : [];
    for (const rival of rivals) await setPinned(rival, false);
    await setPinned(article, pinned);
    toast.success(pinned ? t('Дээр бэхлэгдлээ') : t('Бэхэлгээ авагдлаа'));
  }

  return useLastingStaffAction('pin', turnOver, { page, failed: 'Шинэчлэхэд алдаа гарлаа.' });
}

export function useNewsEditor() {
  const t = useT();

  const editor: NewsEditor = useEditor({
    list: useAllArticles(),
    writes: articleWrites,
    idOf: ({ articleId }) => articleId,
    blank: BLANK_ARTICLE,
    valuesOf: draftOf,
    flag: 'published',
    check: draftProblem,
    async save(draft, { id, opened, upload, write }) {
      const cover = await uploadCover(draft.cover, `news/${id}`, upload);
      await write((values, live) => {
        const fields = fieldsToSend(values, opened, live?.publishedAt);
        return adminUpsertNews({ articleId: id, ...fields, ...cover });
      });
    },
    saved: t('Мэдээ хадгалагдлаа'),
  });

  const publishing = useRowSwitch(editor, {
    act: (article) => sendSwitch(article, { published: !article.published }),
    done: t('Мэдээ хадгалагдлаа'),
  });

  const removal = useRemoval(editor, {
    act: ({ articleId }) => adminDeleteNews({ articleId }),
    done: t('Мэдээ устгагдлаа'),
  });

  return { editor, publishing, pinning: usePinning(editor), removal };
}
