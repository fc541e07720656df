import { useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { isDocumentId } from '@/core/outside-text';
import { useSorted } from '@/core/use-sorted';
import { pickupOrderRecord } from '@/domain/orders/records';

/** The refund functions know a haul by its stored `orderId`, where it has one. */
const haulRecord: typeof pickupOrderRecord = {
  ...pickupOrderRecord,
  read: (id, data) =>
    pickupOrderRecord.read(
      'orderId' in data && isDocumentId(data.orderId) ? data.orderId : id,
      data,
    ),
};

/** Every haul order, newest first. */
export function useHauls() {
  const { rows, ...read } = useLiveQuery(haulRecord, {
    from: ['pickupOrders'],
    where: [['orderKind', '==', 'haul']],
  });
  return { rows: useSorted(rows, lastCreatedFirst), ...read };
}

export type HaulList = ReturnType<typeof useHauls>;
