import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { hasBought } from '@/domain/shop/buyer';
import { useMyProductOrders } from '@/domain/shop/queries';
import type { Review } from '@/domain/shop/records';
import { deleteProductReview } from '@/domain/shop/review-calls';
import { saveProductReview } from '@/domain/shop/reviews';

interface Draft {
  score: number;
  text: string;
  /** The review that the fields were last filled from. */
  reviewId?: string;
}

const BLANK: Draft = { score: 0, text: '' };

/** Writing, editing and deleting the account's one review of a product. */
export function useOwnReview(productId: string, mine: Review | null) {
  const t = useT();
  const toast = useToast();
  const { orders } = useMyProductOrders();
  const [draft, setDraft] = useState(BLANK);
  const [editing, setEditing] = useState(false);

  // Only another review replaces what was typed; a new version of the same one does not.
  const [seen, setSeen] = useState<Review | null>(null);
  if (mine !== seen) {
    setSeen(mine);
    if (mine && mine.reviewId !== draft.reviewId) {
      setDraft({ reviewId: mine.reviewId, score: mine.score, text: mine.text ?? '' });
    }
  }

  const saving = useAction(
    async () => {
      await saveProductReview(productId, draft.score, draft.text);
      toast.success(t('Үнэлгээ хадгалагдлаа'));
    },
    'Хадгалахад алдаа гарлаа.',
    { hold: true, onDone: () => setEditing(false), onError: toast.error },
  );

  const deleting = useAction(
    async () => {
      await deleteProductReview({ productId });
      setDraft(BLANK);
      setEditing(false);
      toast.success(t('Үнэлгээ устлаа'));
    },
    'Устгахад алдаа гарлаа.',
    { onError: toast.error },
  );

  return {
    score: draft.score,
    text: draft.text,
    setScore: (score: number) => setDraft((current) => ({ ...current, score })),
    setText: (text: string) => setDraft((current) => ({ ...current, text })),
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
