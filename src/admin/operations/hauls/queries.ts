import { useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { useSorted } from '@/core/use-sorted';
import { pickupOrderRecord } from '@/domain/orders/records';

/** Every haul order, newest first. */
export function useHauls() {
  const { rows, ...read } = useLiveQuery(pickupOrderRecord, {
    from: ['pickupOrders'],
    where: [['orderKind', '==', 'haul']],
  });
  return { rows: useSorted(rows, lastCreatedFirst), ...read };
}

export type HaulList = ReturnType<typeof useHauls>;
