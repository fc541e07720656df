import { recordWrites } from '@/admin/kit';
import { useLiveQuery } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { byOrderThenName } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';
import { deviceNodeRecord } from '@/domain/devices/records';

/** Every node, inactive ones included, and never the device's stored copy. */
export function useAllDeviceNodes() {
  const { rows, ...status } = useLiveQuery(deviceNodeRecord, { from: ['deviceCategories'] });
  return { rows: useSorted(rows, byOrderThenName), ...status };
}

export const nodeWrites = recordWrites((id) =>
  fetchDoc(deviceNodeRecord, ['deviceCategories', id], { confirmed: true }),
);
