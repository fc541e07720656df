import { useEditor, type Editor, type Upload } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import type { Product } from '@/domain/shop/records';

import { adminDeleteProduct, adminUpsertProduct } from './calls';
import {
  BLANK_PRODUCT,
  draftOf,
  draftProblem,
  fieldsToSend,
  type ProductDraft,
} from './product-rules';
import { useProducts } from './queries';

export type ProductEditor = Editor<Product, ProductDraft>;

/** Uploads the picked images and returns their fields. With none picked, the stored ones stay. */
async function uploadImages({ images }: ProductDraft, folder: string, upload: Upload) {
  if (images.length === 0) return {};
  const uploaded = [];
  for (const image of images) uploaded.push(await upload(image, folder));
  return {
    imageUrls: uploaded.map(({ url }) => url),
    imagePublicIds: uploaded.map(({ publicId }) => publicId),
  };
}

export function useProductEditor(): ProductEditor {
  const t = useT();

  return useEditor({
    ...useProducts(),
    blank: BLANK_PRODUCT,
    valuesOf: draftOf,
    check: draftProblem,
    async save(draft, { id, upload }) {
      const images = await uploadImages(draft, `products/${id}`, upload);
      return (values) => adminUpsertProduct({ productId: id, ...fieldsToSend(values), ...images });
    },
    saved: t('Бараа хадгалагдлаа'),
    switching: {
      isOn: ({ active }) => active,
      act: ({ productId, name, priceMnt, categoryId, order }, active) =>
        adminUpsertProduct({ productId, name, priceMnt, categoryId, order, active }),
      done: t('Бараа хадгалагдлаа'),
    },
    removal: {
      act: ({ productId }) => adminDeleteProduct({ productId }),
      done: t('Бараа устгагдлаа'),
    },
  });
}
