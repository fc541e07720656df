import {
  useAddition,
  useEditor,
  useRecordDialog,
  useRemoval,
  type Editor,
  type PageError,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';

import { adminCreateMaterial, adminDeleteMaterial, adminUpdateMaterial } from './calls';
import { BLANK_MATERIAL, draftOf, idOf, type MaterialDraft } from './material-rules';
import { materialWrites, type MaterialList } from './queries';
import type { PricedMaterial } from './records';
import { sizeRowsOf, sizesProblem, variantsOf, type SizeRow } from './size-rows';

const NO_SIZES: { rows: SizeRow[] } = { rows: [] };

/** The dialogs that create, change and deactivate a material. */
export function useMaterialActions(list: MaterialList, page: PageError) {
  const t = useT();
  const toast = useToast();

  const create = useAddition({ list, idOf });

  const editor: Editor<PricedMaterial, MaterialDraft> = useEditor({
    list,
    idOf,
    page,
    writes: materialWrites,
    oneNewAtATime: true,
    blank: BLANK_MATERIAL,
    valuesOf: draftOf,
    check: ({ name }) => (name.trim() ? null : 'Материалын нэр шаардлагатай.'),
    failed: { save: 'Материал хадгалахад алдаа гарлаа.' },
    async save({ name, unit, category, icon }, { id, stored, write }) {
      const details = { name: name.trim(), unit, category: category.trim() || undefined };
      if (stored) {
        await write(() => adminUpdateMaterial({ ...details, matId: id, icon: icon.trim() }));
        return toast.success(t('Материал шинэчлэгдлээ'));
      }
      await create({
        call: () => adminCreateMaterial({ ...details, icon: icon.trim() || undefined }),
        matches: (material) => material.name === details.name && material.unit === unit,
        onAdded() {
          editor.cancel();
          toast.success(t('Материал нэмэгдлээ'));
        },
      });
    },
  });

  const sizes = useRecordDialog({
    list,
    idOf,
    writes: materialWrites,
    blank: NO_SIZES,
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

  const removal = useRemoval(editor, {
    act: ({ matId }) => adminDeleteMaterial({ matId }),
    done: t('Материал устгагдлаа'),
    failed: 'Материал устгахад алдаа гарлаа.',
  });

  return { editor, sizes, removal };
}
