import { groupBy } from '@/core/grouping';

import type { DeviceNode } from './records';

/** Also where a loop of parent links ends. */
const MAX_PATH_LENGTH = 8;

type NodeId = string | null | undefined;

export interface DeviceTree {
  /** A node's children, or without an id the top level. */
  kids: (parentId: NodeId) => readonly DeviceNode[];
  get: (nodeId: NodeId) => DeviceNode | undefined;
  /** The node and its nearest ancestors, top first. */
  path: (nodeId: NodeId) => DeviceNode[];
}

/** Indexes a flat list of nodes; every level keeps the order of that list. */
export function deviceTree(nodes: readonly DeviceNode[]): DeviceTree {
  const children = groupBy(nodes, (node) => node.parentId ?? null);
  const byId = new Map<NodeId, DeviceNode>(nodes.map((node) => [node.nodeId, node]));

  return {
    kids: (parentId) => children.get(parentId ?? null) ?? [],
    get: (nodeId) => byId.get(nodeId),
    path(nodeId) {
      const path: DeviceNode[] = [];
      let node = byId.get(nodeId);
      while (node && path.length < MAX_PATH_LENGTH) {
        path.unshift(node);
        node = byId.get(node.parentId);
      }
      return path;
    },
  };
}
