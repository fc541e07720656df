import { useRef } from 'react';

import { useEditor, useRemoval, useRowAction, useRowSwitch, type Editor } from '@/admin/kit';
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
import { useAllArticles } from './queries';

export type NewsEditor = Editor<NewsArticle, ArticleDraft>;

const sendSwitch = (
  { articleId, title, body, order }: NewsArticle,
  change: { published: boolean } | { pinned: boolean },
) => adminUpsertNews({ articleId, title, body, order, ...change });

/** Keeps at most one article pinned, so only one switch runs at a time. */
function usePinning({ list, idOf, page }: NewsEditor) {
  const t = useT();
  const toast = useToast();
  // A call can end before the list shows it. Until then the list still holds this very object.
  const justPinned = useRef<NewsArticle>(null);

  return useRowAction({
    list,
    idOf,
    page,
    exclusive: true,
    failed: 'Шинэчлэхэд алдаа гарлаа.',
    async act(article) {
      const pinned = !article.pinned;
      if (pinned) {
        const rivals = list.rows.filter(
          (row) => row !== article && (row.pinned || row === justPinned.current),
        );
        for (const rival of rivals) await sendSwitch(rival, { pinned: false });
      }
      await sendSwitch(article, { pinned });
      if (pinned) justPinned.current = article;
      toast.success(pinned ? t('Дээр бэхлэгдлээ') : t('Бэхэлгээ авагдлаа'));
    },
  });
}

export function useNewsEditor() {
  const t = useT();

  const editor: NewsEditor = useEditor({
    list: useAllArticles(),
    idOf: ({ articleId }) => articleId,
    blank: BLANK_ARTICLE,
    valuesOf: draftOf,
    flag: 'published',
    check: draftProblem,
    async save(draft, { id, opened, stored, upload, recheck }) {
      const cover = await uploadCover(draft.cover, `news/${id}`, upload);
      const fields = fieldsToSend(recheck(draft), opened, stored?.publishedAt);
      await adminUpsertNews({ articleId: id, ...fields, ...cover });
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
