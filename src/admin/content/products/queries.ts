import { staffCollection } from '@/admin/kit';
import { byOrderThenName } from '@/core/format/collator';
import { productCategoryRecord, productRecord } from '@/domain/shop/records';

/** Every product, inactive ones included, in the shop's order. */
export const useProducts = staffCollection(productRecord, 'products', byOrderThenName);

export const useCategories = staffCollection(
  productCategoryRecord,
  'productCategories',
  byOrderThenName,
);
