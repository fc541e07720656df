import { useEditor, useRecordDialog, type PageError } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { adminCreateMaterial, adminDeleteMaterial, adminUpdateMaterial } from './calls';
import { BLANK_MATERIAL, draftOf, idOf } from './material-rules';
import { fetchMaterial, type MaterialList } from './queries';
import { sizeRowsOf, sizesProblem, variantsOf, type SizeRow } from './size-rows';

const NO_SIZES: { rows: SizeRow[] } = { rows: [] };

/** The dialogs that create, change and deactivate a material. */
export function useMaterialActions(list: MaterialList, page: PageError) {
  const t = useT();
  const toast = useToast();

  const editor = useEditor({
    list,
    idOf,
    page,
    fetch: fetchMaterial,
    blank: BLANK_MATERIAL,
    valuesOf: draftOf,
    check: ({ name }) => (name.trim() ? null : 'Материалын нэр шаардлагатай.'),
    failed: { save: 'Материал хадгалахад алдаа гарлаа.' },
    save:
      () =>
      ({ name, unit, category, icon }, live) => {
        const details = { name: name.trim(), unit, category: category.trim() || undefined };
        return live
          ? adminUpdateMaterial({ ...details, matId: live.matId, icon: icon.trim() })
          : adminCreateMaterial({ ...details, icon: icon.trim() || undefined });
      },
    saved: t('Материал шинэчлэгдлээ'),
    added: t('Материал нэмэгдлээ'),
    removal: {
      act: ({ matId }) => adminDeleteMaterial({ matId }),
      done: t('Материал устгагдлаа'),
      failed: 'Материал устгахад алдаа гарлаа.',
    },
  });

  const sizes = useRecordDialog({
    list,
    idOf,
    page,
    blank: NO_SIZES,
    fetch: fetchMaterial,
    valuesOf: (material) => ({ rows: sizeRowsOf(material) }),
    check: ({ rows }) => sizesProblem(rows),
    failed: 'Хадгалахад алдаа гарлаа.',
    quiet: true,
    async act({ matId }, { rows }) {
      const sizeVariants = variantsOf(rows);
      await adminUpdateMaterial({ matId, sizeVariants });
      toast.success(
        sizeVariants.length > 0 ? t('Задаргаа хадгалагдлаа') : t('Задаргаа устгагдлаа'),
      );
    },
  });

  return { editor, sizes };
}
