import { useState } from 'react';

import {
  recordWrites,
  UNCONFIRMED,
  useAddition,
  useLastingStaffAction,
  useRecordDialog,
  useStaffAction,
} from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import { useChildItems } from '@/domain/school/queries';
import { childItemRecord, type ChildItem } from '@/domain/school/records';

import { adminDeleteChildItem, adminSeedChildItems, adminUpsertChildItem } from '../calls';
import { BLANK_ITEM, draftOf, isSpecial, itemOf, itemProblem } from './item-rules';

const idOf = ({ itemId }: ChildItem) => itemId;

const writes = recordWrites((id) => fetchDoc(childItemRecord, ['childItems', id]));

export type ItemEditor = ReturnType<typeof useItemEditor>;

function useItemEditor(list: ReadStatus & { rows: readonly ChildItem[] }) {
  const { confirmed } = list;
  const t = useT();
  const toast = useToast();
  const fields = useFields(BLANK_ITEM);
  // Numbered, so that a late save closes only the opening that started it.
  const [form, setForm] = useState({ key: 0, open: false });
  const close = () => setForm((now) => (now === form ? { key: form.key + 1, open: false } : now));
  const add = useAddition({ list, idOf });

  function open(item?: ChildItem) {
    if (item && writes.saves().has(item.itemId)) return toast.info(t('Хадгалж байна…'));
    if (item && (!confirmed || writes.isStale(item.itemId))) return toast.error(t(UNCONFIRMED));
    fields.set({ itemId: undefined, icon: undefined, ...(item ? draftOf(item) : BLANK_ITEM) });
    setForm(({ key }) => ({ key: key + 1, open: true }));
  }

  function onSaved() {
    close();
    toast.success(t('Хадгаллаа'));
  }

  const save = useLastingStaffAction(
    'pupil-item',
    async () => {
      const item = itemOf(fields.values);
      const problem = item.itemId && !confirmed ? UNCONFIRMED : itemProblem(item);
      if (problem) throw new Error(problem);

      const call = () => adminUpsertChildItem(item);
      const id = item.itemId;
      if (id) return writes.save(id, () => writes.inTurn(id, call)).then(onSaved);
      await add({
        call,
        matches: (row) => isSpecial(row) && row.name === item.name,
        onAdded: onSaved,
      });
    },
    { failed: 'Хадгалахад алдаа гарлаа.' },
  );

  return { ...fields, form, open, close, save };
}

/** The list of hand-in items, with the starter list, the editor and deactivation. */
export function useItemsPage() {
  const t = useT();
  const toast = useToast();
  const { items, ...read } = useChildItems(true, { keepOnError: true });
  const list = { rows: items, ...read };
  const editor = useItemEditor(list);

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
    writes,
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
