import { AdminField, AdminInput, FileField, OptionChips, type ChipOption } from '@/admin/kit';
import type { MediaKind } from '@/admin/kit/uploads/upload-file';
import { useT } from '@/core/language/use-t';
import type { Fields } from '@/core/use-fields';
import { TONES } from '@/design-system/theme';
import { settings } from '@/settings';

import type { IntroDraft } from './intro-rules';

const KINDS: ChipOption<MediaKind>[] = [
  { value: 'video', label: 'Видео' },
  { value: 'image', label: 'Зураг' },
];

interface IntroFieldsProps {
  fields: Fields<IntroDraft>;
  disabled: boolean;
}

export function IntroFields({ fields: { values, set, bind }, disabled }: IntroFieldsProps) {
  const t = useT();
  const { kind, file, poster, storedPoster } = values;
  const isVideo = kind === 'video';

  return (
    <>
      <AdminField label={t('Төрөл')}>
        <OptionChips
          options={KINDS}
          accent={TONES.coral}
          disabled={disabled}
          value={kind}
          onChange={(chosen) => set({ kind: chosen })}
        />
      </AdminField>
      <FileField
        label={isVideo ? t('Видео файл (заавал биш)') : t('Зураг файл (заавал биш)')}
        button={file ? t('Файл солих') : t('Файл сонгох')}
        kind={kind}
        disabled={disabled}
        file={file}
        onPick={(picked) => set({ file: picked })}
      />
      <AdminField
        label={isVideo ? t('Эсвэл видео URL (YouTube линк болно)') : t('Эсвэл зургийн URL')}
        hint={
          file ? t('Сонгосон файл хадгалах үед Cloudinary-д хуулагдаж URL-г орлоно.') : undefined
        }
      >
        <AdminInput
          autoCapitalize="none"
          placeholder={isVideo ? `${settings.social.youtube}/watch?v=…` : 'https://…'}
          editable={!disabled}
          {...bind('url')}
        />
      </AdminField>
      <AdminField label={t('Гарчиг (заавал биш)')}>
        <AdminInput
          placeholder={t('Жишээ: Velmora гэж юу вэ?')}
          editable={!disabled}
          {...bind('title')}
        />
      </AdminField>
      {isVideo ? (
        <>
          <FileField
            label={t('Постер зураг (заавал биш)')}
            button={poster ? t('Постер солих') : t('Постер сонгох')}
            hint={storedPoster ? t('Одоогийн постер хадгалагдсан хэвээр үлдэнэ.') : undefined}
            kind="image"
            disabled={disabled}
            file={poster}
            onPick={(picked) => set({ poster: picked })}
          />
          <AdminField label={t('Үргэлжлэх хугацаа (заавал биш)')}>
            <AdminInput placeholder="1:23" editable={!disabled} {...bind('durationLabel')} />
          </AdminField>
        </>
      ) : null}
    </>
  );
}
