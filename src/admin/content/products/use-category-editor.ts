import { useEditor, type PageError } from '@/admin/kit';
import { numberOrNone, numberText } from '@/admin/kit/format/field-texts';
import { useT } from '@/core/language/use-t';

import { adminDeleteProductCategory, adminUpsertProductCategory } from './calls';
import { useCategories } from './queries';

/** The categories have a form of their own, and share the products' page. */
export function useCategoryEditor(page: PageError) {
  const t = useT();

  return useEditor({
    ...useCategories(),
    page,
    blank: { name: '', order: '', active: true },
    valuesOf: ({ name, order, active }) => ({ name, order: numberText(order), active }),
    check: ({ name }) => (name.trim() ? null : 'Ангиллын нэр оруулна уу.'),
    save:
      (_, { id }) =>
      ({ name, order, active }) =>
        adminUpsertProductCategory({
          categoryId: id,
          name: name.trim(),
          order: numberOrNone(order),
          active,
        }),
    saved: t('Ангилал хадгалагдлаа'),
    switching: {
      isOn: ({ active }) => active,
      act: ({ categoryId, name, order }, active) =>
        adminUpsertProductCategory({ categoryId, name, order, active }),
      done: t('Ангилал хадгалагдлаа'),
    },
    removal: {
      act: ({ categoryId }) => adminDeleteProductCategory({ categoryId }),
      done: t('Ангилал устгагдлаа'),
    },
  });
}

export type CategoryEditor = ReturnType<typeof useCategoryEditor>;
