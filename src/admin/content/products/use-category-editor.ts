import { useEditor, useRemoval, useRowSwitch, type PageError } from '@/admin/kit';
import { numberOrNone, numberText } from '@/admin/kit/format/field-texts';
import { useT } from '@/core/language/use-t';

import { adminDeleteProductCategory, adminUpsertProductCategory } from './calls';
import { categoryWrites, useAllCategories } from './queries';

/** The categories have a form of their own, and share the products' page. */
export function useCategoryEditor(page: PageError) {
  const t = useT();

  const editor = useEditor({
    list: useAllCategories(),
    writes: categoryWrites,
    idOf: ({ categoryId }) => categoryId,
    page,
    blank: { name: '', order: '', active: true },
    valuesOf: ({ name, order, active }) => ({ name, order: numberText(order), active }),
    flag: 'active',
    check: ({ name }) => (name.trim() ? null : 'Ангиллын нэр оруулна уу.'),
    save: (_, { id, write }) =>
      write(({ name, order, active }) =>
        adminUpsertProductCategory({
          categoryId: id,
          name: name.trim(),
          order: numberOrNone(order),
          active,
        }),
      ),
    saved: t('Ангилал хадгалагдлаа'),
  });

  const switching = useRowSwitch(editor, {
    act: ({ categoryId, name, order, active }) =>
      adminUpsertProductCategory({ categoryId, name, order, active: !active }),
    done: t('Ангилал хадгалагдлаа'),
  });

  const removal = useRemoval(editor, {
    act: ({ categoryId }) => adminDeleteProductCategory({ categoryId }),
    done: t('Ангилал устгагдлаа'),
  });

  return { editor, switching, removal };
}

export type CategoryEditing = ReturnType<typeof useCategoryEditor>;
