import { useState } from 'react';

import { useRecordDialog, useStaffAction } from '@/admin/kit';
import { NO_CONNECTION } from '@/core/backend/failure';
import type { ReadStatus } from '@/core/backend/live';
import { fetchRecord } from '@/core/backend/read-once';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { holdScreen } from '@/core/screen-hold';
import { useToast } from '@/design-system';
import { useChildItems } from '@/domain/school/queries';
import { childItemRecord, type ChildItem } from '@/domain/school/records';

import { adminDeleteChildItem, adminSeedChildItems, adminUpsertChildItem } from '../calls';
import { BLANK_ITEM, draftOf, itemOf, itemProblem, type ItemDraft } from './item-rules';

const idOf = ({ itemId }: ChildItem) => itemId;

export type ItemEditor = ReturnType<typeof useItemEditor>;

function useItemEditor({ confirmed }: ReadStatus) {
  const t = useT();
  const toast = useToast();
  const fields = useFields(BLANK_ITEM);
  const [form, setForm] = useState({ key: 0, open: false });
  const close = () => setForm(({ key }) => ({ key, open: false }));

  function show(draft: ItemDraft) {
    fields.set({ itemId: undefined, icon: undefined, ...draft });
    setForm(({ key }) => ({ key: key + 1, open: true }));
  }

  async function open(item?: ChildItem) {
    if (!item) return show(BLANK_ITEM);
    const read = () => fetchRecord(childItemRecord, ['childItems', item.itemId]);
    const current = await holdScreen(() => read().catch(() => null));
    if (current) show(draftOf(current));
    else toast.error(t(NO_CONNECTION));
  }

  const save = useStaffAction(
    async () => {
      const item = itemOf(fields.values);
      const problem = item.itemId && !confirmed ? NO_CONNECTION : itemProblem(item);
      if (problem) throw new Error(problem);
      await adminUpsertChildItem(item);
    },
    { done: t('Хадгаллаа'), failed: 'Хадгалахад алдаа гарлаа.', onDone: close },
  );

  return { ...fields, form, open, close, save };
}

/** The list of hand-in items, with the starter list, the editor and deactivation. */
export function useItemsPage() {
  const t = useT();
  const toast = useToast();
  const { items, ...read } = useChildItems(true, { keepOnError: true });
  const list = { rows: items, ...read };
  const editor = useItemEditor(read);

  const seed = useStaffAction(
    async () => {
      const { created } = await adminSeedChildItems();
      toast.success(`${created} ${t('зүйл нэмэгдлээ', created)}`);
    },
    { failed: 'Нэмэхэд алдаа гарлаа.' },
  );

  const deactivation = useRecordDialog({
    list,
    idOf,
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
