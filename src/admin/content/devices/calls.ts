import { serverFunction } from '@/core/backend/server-function';

export interface NodeUpsert {
  /** Null for a new node, whose id the server chooses. */
  nodeId: string | null;
  parentId: string | null;
  name: string;
  note: string | null;
  imageUrl: string | null;
  imagePublicId: string | null;
  /** Both null for a group without a price of its own. */
  priceMinMnt: number | null;
  priceMaxMnt: number | null;
  order: number;
}

export const adminUpsertDeviceNode = serverFunction<NodeUpsert, { nodeId: string }>(
  'adminUpsertDeviceNode',
);

/** Makes the node inactive. The server refuses one that still has active children. */
export const adminDeleteDeviceNode = serverFunction<{ nodeId: string }>('adminDeleteDeviceNode');

/** Fills an empty tree with a sample, and returns how many nodes that made. */
export const adminSeedDeviceNodes = serverFunction<Record<string, never>, { count: number }>(
  'adminSeedDeviceNodes',
);
