import { recordWrites } from '@/admin/kit';
import { useLiveQuery } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { byOrderThenName } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';
import { productCategoryRecord, productRecord } from '@/domain/shop/records';

/** Every product, inactive ones included, in the shop's order. */
export function useAllProducts() {
  const { rows, ...status } = useLiveQuery(productRecord, { from: ['products'] });
  return { rows: useSorted(rows, byOrderThenName), ...status };
}

export const productWrites = recordWrites((id) =>
  fetchDoc(productRecord, ['products', id], { confirmed: true }),
);

export function useAllCategories() {
  const { rows, ...status } = useLiveQuery(productCategoryRecord, { from: ['productCategories'] });
  return { rows: useSorted(rows, byOrderThenName), ...status };
}

export const categoryWrites = recordWrites((id) =>
  fetchDoc(productCategoryRecord, ['productCategories', id], { confirmed: true }),
);
