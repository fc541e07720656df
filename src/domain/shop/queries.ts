import { useMemo } from 'react';

import type { RecordReader } from '@/core/backend/fields';
import { useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst, newestFirst } from '@/core/format/calendar';
import { byOrderThenName } from '@/core/format/collator';
import { useUid } from '@/core/identity/use-auth';
import { useSorted } from '@/core/use-sorted';

import { productCategoryRecord, productOrderRecord, productRecord, reviewRecord } from './records';

const isActive = ({ active }: { active: boolean }) => active;
const lastUpdatedFirst = newestFirst((review: { updatedAt?: Date }) => review.updatedAt);

/** The active rows of a catalogue collection in the staff's order, painted from the cache first. */
function useCatalogue<Row extends { active: boolean; order?: number; name: string }>(
  reader: RecordReader<Row>,
  name: string,
) {
  const { rows, ...status } = useLiveQuery(
    reader,
    { from: [name] },
    { publicCache: name, worthCaching: isActive, keepOnError: true },
  );
  const listed = useMemo(() => rows.filter(isActive).sort(byOrderThenName), [rows]);
  return { listed, ...status };
}

export function useProducts() {
  const { listed, ...status } = useCatalogue(productRecord, 'products');
  return { products: listed, ...status };
}

export function useProductCategories() {
  const { listed, ...status } = useCatalogue(productCategoryRecord, 'productCategories');
  return { categories: listed, ...status };
}

/** A product's reviews, latest change first; `mine` is the signed-in account's. */
export function useProductReviews(productId: string | undefined) {
  const uid = useUid();
  const { rows, ...status } = useLiveQuery(reviewRecord, {
    from: ['products', productId, 'reviews'],
  });
  const reviews = useSorted(rows, lastUpdatedFirst);
  return { reviews, mine: reviews.find(({ userUid }) => userUid === uid) ?? null, ...status };
}

/** The account's shop orders, newest first. A failure keeps the rows already received. */
export function useMyProductOrders() {
  const { rows, ...status } = useLiveQuery(
    productOrderRecord,
    { from: ['productOrders'], where: [['buyerUid', '==', useUid()]] },
    { keepOnError: true },
  );
  const orders = useSorted(rows, lastCreatedFirst);
  return { orders, ...status };
}

/** One shop order; null when there is none of that id. */
export function useProductOrder(orderId: string | undefined) {
  const { data, ...status } = useLiveDoc(productOrderRecord, ['productOrders', orderId]);
  return { order: data, ...status };
}
