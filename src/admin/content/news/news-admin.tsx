import { DeleteDialog, EditorScreen, useMatches, useSearch } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { ArticleForm } from './article-form';
import { ArticleRow } from './article-row';
import { searchTexts } from './article-rules';
import { useNewsEditor } from './use-news-editor';

/** The news that every account reads. */
export function NewsAdmin() {
  const t = useT();
  const { editor, pinning } = useNewsEditor();
  const { switching, removal } = editor;
  const search = useSearch(t('Гарчиг, төлөв, ID-аар хайх…'));
  const articles = useMatches(editor.list.rows, search, searchTexts);

  return (
    <EditorScreen
      title={t('Мэдээ')}
      subtitle={t('Хэрэглэгчдэд харагдах мэдээ мэдээлэл')}
      search={search}
      editor={editor}
      header={<ArticleForm editor={editor} />}
      rows={articles}
      renderRow={(article) => (
        <ArticleRow
          article={article}
          pinBusy={pinning.busy}
          onPin={pinning.run}
          onSwitch={switching.run}
          onEdit={editor.edit}
          onDelete={removal.open}
        />
      )}
      empty={t('Мэдээ алга. **+** дарж эхний мэдээгээ оруулна уу.')}
      noMatch={t('Хайлтад тохирох мэдээ алга.')}
    >
      <DeleteDialog
        {...removal.modal}
        title={t('Мэдээ устгах уу?')}
        name={removal.row?.title}
        consequence={t('мэдээг бүрмөсөн устгана. Зураг болон агуулга устгагдана.')}
      />
    </EditorScreen>
  );
}
