import { useMemo } from 'react';

import { useLiveQuery } from '@/core/backend/live';
import { byOrderThenName } from '@/core/format/collator';

import { deviceTree } from './device-tree';
import { deviceNodeRecord, type DeviceNode } from './records';

const isActive = (node: DeviceNode) => node.active;

/** The active nodes, sorted and indexed; painted from the cache first, and kept on a failure. */
export function useDeviceTree() {
  const { rows, loading, error, confirmed, retry } = useLiveQuery(
    deviceNodeRecord,
    { from: ['deviceCategories'] },
    { publicCache: 'devices', worthCaching: isActive, keepOnError: true },
  );

  return useMemo(() => {
    const nodes = rows.filter(isActive).sort(byOrderThenName);
    return { nodes, loading, error, confirmed, retry, ...deviceTree(nodes) };
  }, [rows, loading, error, confirmed, retry]);
}
