/*
 * Maintains the shop's products and their categories under ids given by the caller. Deleting a
 * product also deletes its pictures, while deleting a category keeps its products and only
 * detaches them.
 */
import type * as calls from '@/admin/content/products/calls';
import type { ProductCategory } from '@/domain/shop/records';

import { collection, type Stored } from '../../engine/collection';
import { deleteMediaFolder } from '../../engine/files';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { products } from '../shop';
import { staffFunction } from './staff-function';

export const productCategories =
  collection<Stored<ProductCategory, 'categoryId'>>('productCategories');

/**
 * Applied to new products only, so editing one does not reset its views or ratings.
 */
const UNSET = { imageUrls: [], viewCount: 0, ratingAvg: 0, ratingCount: 0 };

export const productFunctions: Handlers<typeof calls> = {
  adminUpsertProduct: staffFunction(({ productId, ...fields }) => {
    if (!fields.name) refuse('invalid-argument', 'Барааны нэр оруулна уу.');
    // Written as a negation so that a missing price or NaN is refused too; `priceMnt <= 0` would
    // let both through.
    if (!(fields.priceMnt > 0)) refuse('invalid-argument', 'Зөв үнэ оруулна уу.');
    if (products.get(productId)) products.update(productId, fields);
    else products.set(productId, { ...UNSET, ...fields });
  }),

  adminDeleteProduct: staffFunction(({ productId }) => {
    // Refuses an unknown id before anything is deleted.
    products.require(productId, 'Бараа олдсонгүй.');
    products.deleteTree(productId);
    deleteMediaFolder(`products/${productId}`);
  }),

  adminUpsertProductCategory: staffFunction(({ categoryId, ...fields }) => {
    if (!fields.name) refuse('invalid-argument', 'Ангиллын нэр оруулна уу.');
    productCategories.upsert(categoryId, fields);
  }),

  adminDeleteProductCategory: staffFunction(({ categoryId }) => {
    productCategories.require(categoryId);
    productCategories.delete(categoryId);
    // Without this, products would keep pointing at a category that no longer exists.
    for (const { id } of products.where({ categoryId })) {
      products.update(id, { categoryId: undefined });
    }
  }),
};
