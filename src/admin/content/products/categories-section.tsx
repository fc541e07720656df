import { Text } from 'react-native';

import {
  AdminBtn,
  AdminField,
  AdminInput,
  EditorCard,
  EditorRow,
  FlagField,
  FlagSwitch,
  RowsCard,
  TEXT,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconPlus, IconTag } from '@/design-system';
import { SP } from '@/design-system/theme';
import { Reveal } from '@/widgets/frames/reveal';

import { OrderField } from './order-field';
import type { CategoryEditor } from './use-category-editor';

/** The heading, form and list of the categories, below the products. */
export function CategoriesSection({ editor }: { editor: CategoryEditor }) {
  const t = useT();
  const { values, bind, set, list, form, switching, removal } = editor;

  return (
    <>
      <HStack wrap gap={SP.sm} justify="space-between">
        <Text accessibilityRole="header" style={TEXT.heading}>
          {t('Ангилал')}
        </Text>
        <AdminBtn tone="ghost" size="sm" leadingIcon={IconPlus} onPress={editor.toggleNew}>
          {t('Ангилал нэмэх')}
        </AdminBtn>
      </HStack>

      {form ? (
        <Reveal on={form.key}>
          <EditorCard editor={editor} newTitle={t('Шинэ ангилал')} editTitle={t('Ангилал засах')}>
            <AdminField label={t('Нэр')}>
              <AdminInput placeholder={t('Жишээ: Тоног төхөөрөмж')} {...bind('name')} />
            </AdminField>
            <OrderField {...bind('order')} />
            <FlagField
              flag="active"
              on={values.active}
              onPress={() => set({ active: !values.active })}
            />
          </EditorCard>
        </Reveal>
      ) : null}

      <RowsCard
        read={list}
        rows={list.rows}
        top={form?.key ?? 0}
        keyOf={editor.idOf}
        renderRow={(category) => (
          <EditorRow
            icon={IconTag}
            title={category.name}
            meta={`${t('Эрэмбэ')}: ${category.order ?? 0}`}
            onEdit={() => editor.edit(category)}
            onDelete={() => removal.open(category)}
          >
            <FlagSwitch
              flag="active"
              on={category.active}
              onPress={() => switching.run(category)}
            />
          </EditorRow>
        )}
        errorText={t('Ачаалахад алдаа гарлаа')}
        empty={t('Ангилал алга. **Ангилал нэмэх** дарж нэмнэ үү (жишээ: Тоног төхөөрөмж).')}
      />
    </>
  );
}
