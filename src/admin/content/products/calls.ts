import { serverFunction } from '@/core/backend/server-function';

/** Creates the product under its id, or changes the fields named and keeps the others. */
export const adminUpsertProduct = serverFunction<{
  productId: string;
  name: string;
  description?: string;
  categoryId?: string;
  priceMnt: number;
  imageUrls?: string[];
  imagePublicIds?: string[];
  stock?: number;
  order?: number;
  active: boolean;
}>('adminUpsertProduct', 'save');

/** Removes the record and its images. */
export const adminDeleteProduct = serverFunction<{ productId: string }>('adminDeleteProduct');

export const adminUpsertProductCategory = serverFunction<{
  categoryId: string;
  name: string;
  order?: number;
  active: boolean;
}>('adminUpsertProductCategory', 'save');

/** Its products stay, without a category. */
export const adminDeleteProductCategory = serverFunction<{ categoryId: string }>(
  'adminDeleteProductCategory',
);
