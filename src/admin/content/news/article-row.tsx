import { memo } from 'react';

import { EditorRow, FlagSwitch, RowSwitch, type RowHandlers } from '@/admin/kit';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { IconFileText } from '@/design-system';
import type { NewsArticle } from '@/domain/news/records';

interface ArticleRowProps extends RowHandlers<NewsArticle> {
  article: NewsArticle;
  /** A pin switch is running, on this row or another. */
  pinBusy: boolean;
  onPin: (article: NewsArticle) => void;
}

export const ArticleRow = memo(function ArticleRow({
  article,
  pinBusy,
  onPin,
  onSwitch,
  onEdit,
  onDelete,
}: ArticleRowProps) {
  const t = useT();

  return (
    <EditorRow
      icon={IconFileText}
      imageUrl={article.coverUrl}
      title={article.title}
      meta={dotted(`${t('Эрэмбэ')}: ${article.order ?? 0}`, article.category)}
      onEdit={() => onEdit(article)}
      onDelete={() => onDelete(article)}
    >
      <FlagSwitch flag="published" on={article.published} onPress={() => onSwitch(article)} />
      <RowSwitch
        on={article.pinned}
        onLabel={t('Дээр бэхлэгдсэн')}
        offLabel={t('Бэхлэх')}
        disabled={pinBusy}
        onPress={() => onPin(article)}
      />
    </EditorRow>
  );
});
