import { useState } from 'react';

import { UNCONFIRMED, useRecordDialog, useStaffAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import { useChildItems } from '@/domain/school/queries';
import type { ChildItem } from '@/domain/school/records';

import { adminDeleteChildItem, adminSeedChildItems, adminUpsertChildItem } from '../calls';
import { BLANK_ITEM, draftOf, itemOf, itemProblem } from './item-rules';

export type ItemEditor = ReturnType<typeof useItemEditor>;

function useItemEditor(confirmed: boolean) {
  const t = useT();
  const toast = useToast();
  const fields = useFields(BLANK_ITEM);
  // Numbered, so that a late save closes only the opening that started it.
  const [form, setForm] = useState({ key: 0, open: false });
  const close = () => setForm(({ key }) => ({ key: key + 1, open: false }));

  function open(item?: ChildItem) {
    if (item && !confirmed) return toast.error(t(UNCONFIRMED));
    fields.set({ itemId: undefined, icon: undefined, ...(item ? draftOf(item) : BLANK_ITEM) });
    setForm(({ key }) => ({ key: key + 1, open: true }));
  }

  const save = useStaffAction(
    async () => {
      const item = itemOf(fields.values);
      const problem = item.itemId && !confirmed ? UNCONFIRMED : itemProblem(item);
      if (problem) throw new Error(problem);
      await adminUpsertChildItem(item);
    },
    { done: t('Хадгаллаа'), failed: 'Хадгалахад алдаа гарлаа.', form, onDone: close },
  );

  return { ...fields, form, open, close, save };
}

/** The list of hand-in items, with the starter list, the editor and deactivation. */
export function useItemsPage() {
  const t = useT();
  const toast = useToast();
  const { items, ...read } = useChildItems(true, { keepOnError: true });
  const editor = useItemEditor(read.confirmed);

  const seed = useStaffAction(
    async () => {
      const { created } = await adminSeedChildItems();
      toast.success(`${created} ${t('зүйл нэмэгдлээ', created)}`);
    },
    { failed: 'Нэмэхэд алдаа гарлаа.' },
  );

  const deactivation = useRecordDialog({
    list: { rows: items, ...read },
    idOf: ({ itemId }) => itemId,
    offers: ({ active }) => active,
    blank: {},
    act: ({ itemId }) => adminDeleteChildItem({ itemId }),
    done: t('Идэвхгүй боллоо'),
    failed: 'Алдаа гарлаа.',
  });

  return {
    items,
    read,
    editor,
    seed,
    deactivation,
    offersStarterList: read.confirmed && items.length === 0,
    busy: seed.busy || editor.save.busy,
  };
}
