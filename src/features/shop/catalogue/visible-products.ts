import { matchesText } from '@/core/format/search';
import type { Product } from '@/domain/shop/records';

/** The products of the chosen category, or of all, whose name or description holds the search. */
export function visibleProducts(
  products: readonly Product[],
  categoryId: string | null,
  search: string,
): Product[] {
  return products.filter(
    (product) =>
      (categoryId === null || product.categoryId === categoryId) &&
      matchesText(search, product.name, product.description),
  );
}
