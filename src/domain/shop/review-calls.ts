import { serverFunction } from '@/core/backend/server-function';

export interface ReviewInput {
  productId: string;
  score: number;
  text?: string;
}

export const submitProductReview = serverFunction<ReviewInput>('submitProductReview', {
  repeatable: true,
});

export const deleteProductReview = serverFunction<{ productId: string; reviewId?: string }>(
  'deleteProductReview',
);

export const recordProductView = serverFunction<{ productId: string }>('recordProductView', {
  repeatable: true,
});
