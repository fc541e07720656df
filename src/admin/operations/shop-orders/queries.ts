/*
 * Reads all shop orders live, with no filter or limit, and sorts them in the app instead of in the
 * query.
 */
import { useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { useSorted } from '@/core/use-sorted';
import { productOrderRecord } from '@/domain/shop/records';

/** Every shop order, newest first. */
export function useAllProductOrders() {
  const { rows, ...read } = useLiveQuery(productOrderRecord, { from: ['productOrders'] });
  return { rows: useSorted(rows, lastCreatedFirst), ...read };
}
