import { serverFunction } from '@/core/backend/server-function';

export interface ReviewInput {
  productId: string;
  score: number;
  text?: string;
}

export const submitProductReview = serverFunction<ReviewInput>('submitProductReview', 'save');

export const deleteProductReview = serverFunction<{ productId: string; reviewId?: string }>(
  'deleteProductReview',
);

export const recordProductView = serverFunction<{ productId: string }>('recordProductView', 'ask');
