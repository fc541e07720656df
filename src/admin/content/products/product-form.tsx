import { StyleSheet, Text } from 'react-native';

import {
  AdminField,
  AdminInput,
  EditorCard,
  FlagField,
  PickButton,
  pickImageFiles,
  TEXT,
} from '@/admin/kit';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { Chip, HStack, IconCamera, Picture } from '@/design-system';
import { RADIUS, SP } from '@/design-system/theme';
import type { ProductCategory } from '@/domain/shop/records';

import { OrderField } from './order-field';
import type { ProductEditor } from './use-product-editor';

interface ProductFormProps {
  editor: ProductEditor;
  categories: readonly ProductCategory[];
}

export function ProductForm({ editor, categories }: ProductFormProps) {
  const t = useT();
  const { values, bind, set } = editor;
  const choices = [{ categoryId: '', name: t('Ангилалгүй'), active: true }, ...categories];

  return (
    <EditorCard
      editor={editor}
      newTitle={t('Шинэ бараа')}
      editTitle={t('Бараа засах')}
      progressLabel={t('Зураг хуулж байна…')}
    >
      <AdminField label={t('Нэр')}>
        <AdminInput placeholder={t('Жишээ: Дахивар савлах уут')} {...bind('name')} />
      </AdminField>
      <AdminField label={t('Тайлбар (заавал биш)')}>
        <AdminInput
          multiline
          placeholder={t('Барааны дэлгэрэнгүй тайлбар')}
          {...bind('description')}
        />
      </AdminField>
      <AdminField label={t('Ангилал')}>
        <HStack wrap gap={SP.sm}>
          {choices.map(({ categoryId, name, active }) => (
            <Chip
              key={categoryId}
              active={categoryId === values.categoryId}
              onPress={() => set({ categoryId })}
            >
              {active ? name : `${name} (${t('идэвхгүй')})`}
            </Chip>
          ))}
        </HStack>
      </AdminField>
      <AdminField label={t('Үнэ (₮)')}>
        <AdminInput inputMode="numeric" placeholder="0" {...bind('price', digitsOf)} />
      </AdminField>
      <AdminField label={t('Нөөц (заавал биш)')}>
        <AdminInput
          inputMode="numeric"
          placeholder={t('хязгааргүй')}
          {...bind('stock', digitsOf)}
        />
      </AdminField>
      <OrderField {...bind('order')} />
      <ImagesField editor={editor} />
      <FlagField flag="active" on={values.active} onPress={() => set({ active: !values.active })} />
    </EditorCard>
  );
}

function ImagesField({ editor: { values, set, stored } }: { editor: ProductEditor }) {
  const t = useT();
  const picked = values.images.length > 0;
  const shown = picked ? values.images.map(({ uri }) => uri) : (stored?.imageUrls ?? []);

  return (
    <AdminField label={t('Зураг (олон сонгож болно)')}>
      <PickButton
        leadingIcon={IconCamera}
        pick={pickImageFiles}
        onPick={(images) => set({ images })}
      >
        {picked ? t('Зураг солих') : t('Зураг сонгох')}
      </PickButton>
      {shown.length > 0 ? (
        <>
          <HStack wrap gap={6}>
            {shown.map((uri, index) => (
              <Picture key={index} uri={uri} style={styles.thumbnail} />
            ))}
          </HStack>
          <Text style={TEXT.hint}>
            {picked
              ? `${shown.length} ${t('зураг сонгогдсон.')}`
              : t('Шинэ зураг сонгоход эдгээр солигдоно.')}
          </Text>
        </>
      ) : null}
    </AdminField>
  );
}

const styles = StyleSheet.create({
  thumbnail: { width: 48, height: 48, borderRadius: RADIUS.sm },
});
