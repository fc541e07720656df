import { Text } from 'react-native';

import { AdminField, AdminInput, EditorCard, FileField, TEXT, type Editor } from '@/admin/kit';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import type { VideoEntry } from '@/domain/media/records';

import type { VideoDraft } from './video-rules';

export function VideoForm({ editor }: { editor: Editor<VideoEntry, VideoDraft> }) {
  const t = useT();
  const { values, bind, set } = editor;

  return (
    <EditorCard editor={editor} newTitle={t('Шинэ видео')}>
      <Text style={TEXT.hint}>
        {t('Cloudinary-д хадгална. CDN + adaptive format дамжуулалт идэвхэлнэ.')}
      </Text>
      <AdminField label={t('Гарчиг')}>
        <AdminInput placeholder={t('Жишээ: Хэрхэн захиалга өгөх вэ')} {...bind('title')} />
      </AdminField>
      <AdminField label={t('Тайлбар (заавал биш)')}>
        <AdminInput multiline {...bind('description')} />
      </AdminField>
      <FileField
        label={t('Видео файл')}
        kind="video"
        file={values.video}
        onPick={(video) => set({ video })}
      />
      <FileField
        label={t('Cover зураг (заавал биш)')}
        kind="image"
        file={values.cover}
        onPick={(cover) => set({ cover })}
      />
      <AdminField label={t('Эрэмбэ')}>
        <AdminInput inputMode="numeric" placeholder="0" {...bind('order', digitsOf)} />
      </AdminField>
    </EditorCard>
  );
}
