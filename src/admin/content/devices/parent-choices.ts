import { compareMn } from '@/core/format/collator';
import { deviceTree } from '@/domain/devices/device-tree';
import type { DeviceNode } from '@/domain/devices/records';

/**
 * The nodes that one may be placed under, labelled by their paths. Its own branch is left out:
 * inside that, it would be cut off from the top of the tree.
 */
export function parentChoices(nodes: readonly DeviceNode[], nodeId: string | undefined) {
  const { kids, path } = deviceTree(nodes);

  // Iterating a set also visits entries added meanwhile, each once, even if the links form a cycle.
  const branch = new Set(nodeId ? [nodeId] : []);
  for (const id of branch) kids(id).forEach((kid) => branch.add(kid.nodeId));

  const labelOf = (id: string) =>
    path(id)
      .map(({ name }) => name)
      .join(' › ');

  return nodes
    .filter((node) => !branch.has(node.nodeId))
    .map((node) => ({ id: node.nodeId, label: labelOf(node.nodeId) }))
    .sort((a, b) => compareMn(a.label, b.label));
}
