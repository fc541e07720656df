import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { hasBought } from '@/domain/shop/buyer';
import { useMyProductOrders } from '@/domain/shop/queries';
import type { Review } from '@/domain/shop/records';
import { deleteProductReview } from '@/domain/shop/review-calls';
import { saveProductReview } from '@/domain/shop/reviews';

interface Fields {
  score: number;
  text: string;
}

/** Writing, editing and deleting the account's one review of a product. */
export function useOwnReview(productId: string, mine: Review | null) {
  const t = useT();
  const toast = useToast();
  const { orders } = useMyProductOrders();
  const [editing, setEditing] = useState(false);
  // What is not typed is as stored, whenever that arrives.
  const [typed, setTyped] = useState<Partial<Fields>>({});
  const { score, text }: Fields = {
    score: mine?.score ?? 0,
    text: mine?.text ?? '',
    ...typed,
  };

  function change(field: Partial<Fields>) {
    setEditing(true);
    setTyped((current) => ({ ...current, ...field }));
  }

  const saving = useAction(
    async () => {
      await saveProductReview(productId, score, text);
      toast.success(t('Үнэлгээ хадгалагдлаа'));
    },
    'Хадгалахад алдаа гарлаа.',
    { hold: true, onDone: () => setEditing(false), onError: toast.error },
  );

  const deleting = useAction(
    async () => {
      await deleteProductReview({ productId });
      setTyped({});
      setEditing(false);
      toast.success(t('Үнэлгээ устлаа'));
    },
    'Устгахад алдаа гарлаа.',
    { hold: true, onError: toast.error },
  );

  return {
    score,
    text,
    setScore: (picked: number) => change({ score: picked }),
    setText: (written: string) => change({ text: written }),
    exists: mine !== null,
    // An author may edit even when the orders could not be read: the server decides on saving.
    editorShown: editing || (!mine && hasBought(orders, productId)),
    setEditing,
    busy: saving.busy || deleting.busy,
    save: saving.run,
    remove: deleting.run,
  };
}

export type OwnReview = ReturnType<typeof useOwnReview>;
