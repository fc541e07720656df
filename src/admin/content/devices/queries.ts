import { staffCollection } from '@/admin/kit';
import { byOrderThenName } from '@/core/format/collator';
import { deviceNodeRecord } from '@/domain/devices/records';

/** Every node, inactive ones included, and never the device's stored copy. */
export const useAllDeviceNodes = staffCollection(
  deviceNodeRecord,
  'deviceCategories',
  byOrderThenName,
);
