import { sumBy } from '@/core/format/numbers';
import { hasBought } from '@/domain/shop/buyer';
import type { Review } from '@/domain/shop/records';
import type * as calls from '@/domain/shop/review-calls';

import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { nameOf, users } from '../engine/users';
import { productOrders, products } from './shop';

const NO_PRODUCT = 'Бараа олдсонгүй.';

/** A review's id is its author's uid, which keeps it to one for each account. */
const reviewsOf = (productId: string) =>
  collection<Stored<Review, 'documentId'>>(
    `products/${products.require(productId, NO_PRODUCT).id}/reviews`,
  );

function refreshRating(productId: string): void {
  const reviews = reviewsOf(productId).all();
  const ratingCount = reviews.length;
  const ratingAvg = ratingCount && sumBy(reviews, ({ score }) => score) / ratingCount;
  products.update(productId, { ratingCount, ratingAvg });
}

/** Writes or replaces a buyer's review. */
export function writeReview(
  userUid: string,
  { productId, score, text }: calls.ReviewInput,
  updatedAt = now(),
): void {
  const reviews = reviewsOf(productId);
  if (!Number.isInteger(score) || score < 1 || score > 5) {
    refuse('invalid-argument', 'Үнэлгээ 1-ээс 5 од байна.');
  }
  if (!hasBought(productOrders.where({ buyerUid: userUid }), productId)) {
    refuse('permission-denied', 'Зөвхөн худалдан авсан хүн үнэлгээ өгнө.');
  }
  const authorName = nameOf(users.require(userUid));
  reviews.set(userUid, { reviewId: userUid, userUid, authorName, score, text, updatedAt });
  refreshRating(productId);
}

export const productReviewFunctions: Handlers<typeof calls> = {
  submitProductReview: (review, caller) => writeReview(caller.require().uid, review),

  deleteProductReview({ productId, reviewId }, caller) {
    const { uid, type } = caller.require();
    const reviews = reviewsOf(productId);
    const review = reviews.require(reviewId ?? uid, 'Үнэлгээ олдсонгүй.');
    if (review.userUid !== uid && type !== 'admin') {
      refuse('permission-denied', 'Бусдын үнэлгээг устгах эрхгүй.');
    }
    reviews.delete(review.id);
    refreshRating(productId);
  },

  recordProductView({ productId }, caller) {
    caller.require();
    const { viewCount = 0 } = products.require(productId, NO_PRODUCT);
    products.update(productId, { viewCount: viewCount + 1 });
  },
};
