import { recordProductView, submitProductReview } from './review-calls';

/** Writes the account's one review of a product, or replaces it. A blank text is left out. */
export function saveProductReview(productId: string, score: number, text = '') {
  return submitProductReview({ productId, score, text: text.trim() || undefined });
}

/** Counts a view in the background: a lost count is not worth telling anyone about. */
export function countProductView(productId: string): void {
  recordProductView({ productId }).catch(() => undefined);
}
