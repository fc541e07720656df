import { numberOrNone, numberText, textOrNone } from '@/admin/kit/format/field-texts';
import { isKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import type { Product } from '@/domain/shop/records';

export interface ProductDraft {
  name: string;
  description: string;
  /** Empty for none. */
  categoryId: string;
  price: string;
  stock: string;
  order: string;
  /** Newly picked images, which replace all the stored ones. */
  images: readonly UploadFile[];
  active: boolean;
}

export function draftOf(product: Partial<Product>): ProductDraft {
  return {
    name: product.name ?? '',
    description: product.description ?? '',
    categoryId: product.categoryId ?? '',
    price: numberText(product.priceMnt),
    stock: numberText(product.stock),
    order: numberText(product.order),
    images: [],
    active: product.active ?? true,
  };
}

export const BLANK_PRODUCT = draftOf({});

/** Why the draft cannot be saved, or null. */
export function draftProblem({ name, price, images }: ProductDraft): string | null {
  if (!name.trim()) return 'Барааны нэр оруулна уу.';
  if (!Number.isFinite(Number(price)) || Number(price) <= 0) return 'Зөв үнэ оруулна уу.';
  return images.every((file) => isKind(file, 'image')) ? null : 'Зөвхөн зураг файл оруулна уу.';
}

/** What a save sends, beside the id and new images. */
export function fieldsToSend(draft: ProductDraft) {
  return {
    name: draft.name.trim(),
    description: textOrNone(draft.description),
    categoryId: draft.categoryId || undefined,
    priceMnt: Math.round(Number(draft.price)),
    stock: numberOrNone(draft.stock),
    order: numberOrNone(draft.order),
    active: draft.active,
  };
}

/** The status is matched in Mongolian, whatever the language. */
export const searchTexts = (product: Product, categoryName: string | undefined) => [
  product.name,
  product.description,
  product.productId,
  categoryName,
  product.active ? 'идэвхтэй' : 'идэвхгүй',
  product.priceMnt,
];
