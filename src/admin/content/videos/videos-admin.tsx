import { DeleteDialog, EditorScreen, useMatches, useSearch } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { useVideoEditor } from './use-video-editor';
import { VideoForm } from './video-form';
import { VideoRow } from './video-row';
import { searchTexts } from './video-rules';

/** The instructional videos that every account can watch. */
export function VideosAdmin() {
  const t = useT();
  const editor = useVideoEditor();
  const { switching, removal } = editor;
  const search = useSearch(t('Гарчиг, төлөв, ID-аар хайх…'));
  const videos = useMatches(editor.list.rows, search, searchTexts);

  return (
    <EditorScreen
      title={t('Видео')}
      subtitle={t('Хэрэглэгчдэд харагдах заавар видеонууд')}
      search={search}
      editor={editor}
      header={<VideoForm editor={editor} />}
      rows={videos}
      renderRow={(video) => (
        <VideoRow video={video} onSwitch={switching.run} onDelete={removal.open} />
      )}
      empty={t('Видео алга. **+** дарж эхний видеогоо оруулна уу.')}
      noMatch={t('Хайлтад тохирох видео алга.')}
    >
      <DeleteDialog
        {...removal.modal}
        title={t('Видео устгах уу?')}
        name={removal.row?.title}
        consequence={t('видеог бүрмөсөн устгана. Файл болон бичлэг устгагдана.')}
      />
    </EditorScreen>
  );
}
