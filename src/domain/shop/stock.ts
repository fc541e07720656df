import type { Product } from './records';

/** A product without a stock figure never runs out. */
export function isSoldOut({ stock }: Pick<Product, 'stock'>): boolean {
  return stock !== undefined && stock <= 0;
}
