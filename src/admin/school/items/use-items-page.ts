import { useEditor, useStaffAction } from '@/admin/kit';
import { fetchRecord } from '@/core/backend/read-once';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';
import { useChildItems } from '@/domain/school/queries';
import { childItemRecord } from '@/domain/school/records';

import { adminDeleteChildItem, adminSeedChildItems, adminUpsertChildItem } from '../calls';
import { BLANK_ITEM, draftOf, itemOf, itemProblem } from './item-rules';

/** The list of hand-in items, with its form, deactivation and the starter list. */
export function useItemsPage() {
  const t = useT();
  const toast = useToast();
  const { items, ...read } = useChildItems(true, { keepOnError: true });

  const editor = useEditor({
    list: { rows: items, ...read },
    idOf: ({ itemId }) => itemId,
    fetch: (id) => fetchRecord(childItemRecord, ['childItems', id]),
    blank: BLANK_ITEM,
    valuesOf: draftOf,
    check: (draft) => itemProblem(itemOf(draft)),
    loud: true,
    save: () => (draft, live) => adminUpsertChildItem({ itemId: live?.itemId, ...itemOf(draft) }),
    saved: t('Хадгаллаа'),
    removal: {
      offers: ({ active }) => active,
      act: ({ itemId }) => adminDeleteChildItem({ itemId }),
      done: t('Идэвхгүй боллоо'),
      failed: 'Алдаа гарлаа.',
    },
  });

  const seed = useStaffAction(
    async () => {
      const { created } = await adminSeedChildItems();
      toast.success(`${created} ${t('зүйл нэмэгдлээ', created)}`);
    },
    { failed: 'Нэмэхэд алдаа гарлаа.' },
  );

  return { items, read, editor, seed, offersStarterList: read.confirmed && items.length === 0 };
}

export type ItemEditor = ReturnType<typeof useItemsPage>['editor'];
