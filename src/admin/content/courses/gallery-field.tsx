import { StyleSheet, View } from 'react-native';

import { AdminField, PickButton, pickImageFiles } from '@/admin/kit';
import type { UploadFile } from '@/admin/kit/uploads/upload-file';
import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { HStack, IconButton, IconCamera, IconX, Picture, RowGuard } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import type { CourseEditor } from './use-course-editor';

const MOST_PER_PICK = 10;

/** A course's further images. Each is uploaded as it is picked; the form's save then names it. */
export function GalleryField({ editor }: { editor: CourseEditor }) {
  const t = useT();
  const { form, values, set, runUpload } = editor;
  const moved = useRowsMoved(values.gallery.map(({ id }) => id));

  const uploadImages = (files: UploadFile[]) =>
    runUpload(async ({ id, upload }) => {
      for (const file of files) {
        const { url, publicId } = await upload(file, `courses/${id}/gallery`);
        set(({ gallery }) => ({ gallery: [...gallery, { id: url, publicId }] }));
      }
    });

  return (
    <AdminField label={t('Нэмэлт зураг (заавал биш)')}>
      <PickButton
        leadingIcon={IconCamera}
        disabled={Boolean(form?.running)}
        pick={() => pickImageFiles(MOST_PER_PICK)}
        onPick={uploadImages}
      >
        {t('Зураг нэмэх')}
      </PickButton>
      <RowGuard moved={moved}>
        <HStack wrap gap={SP.sm}>
          {values.gallery.map((image, index) => (
            <View key={`${index}/${image.id}`}>
              <Picture uri={image.id} style={styles.thumbnail} />
              <IconButton
                icon={IconX}
                size={22}
                color={TOKENS.onBrand}
                background={TOKENS.ink}
                label={`${t('Устгах')} ${index + 1}`}
                onPress={() =>
                  set(({ gallery }) => ({ gallery: gallery.filter((one) => one !== image) }))
                }
                style={styles.cross}
              />
            </View>
          ))}
        </HStack>
      </RowGuard>
    </AdminField>
  );
}

const styles = StyleSheet.create({
  thumbnail: { width: 70, height: 70, borderRadius: RADIUS.sm },
  cross: { position: 'absolute', top: 3, right: 3 },
});
