/*
 * Keeps the tree of device categories that staff edit, with each node pointing at its parent
 * through `parentId`. Every change of place is checked against loops, and a deletion only switches
 * a node off, so the records above and below it can still be found. An empty tree can be filled
 * from `STARTER_TREE`.
 */
import type * as calls from '@/admin/content/devices/calls';
import type { DeviceNode } from '@/domain/devices/records';

import { collection, type Stored } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { staffFunction } from './staff-function';

export const deviceNodes = collection<Stored<DeviceNode, 'nodeId'>>('deviceCategories');

/**
 * Groups and their children, each child with its lowest and highest price. The order written here
 * becomes the `order` of the nodes.
 */
const STARTER_TREE: Record<string, [name: string, minMnt: number, maxMnt: number][]> = {
  'Гар утас': [
    ['Ухаалаг утас', 5000, 50_000],
    ['Товчлуурт утас', 2000, 2000],
  ],
  Компьютер: [
    ['Зөөврийн компьютер', 15_000, 120_000],
    ['Таблет', 8000, 40_000],
  ],
};

const requireNode = (id: string) => deviceNodes.require(id, 'Ангилал олдсонгүй.');

/** Refuses a parent that is the node itself or one of its descendants. */
function checkPlace(nodeId: string | null, parentId: string | null) {
  // Walks up from the new parent to the root. Moving A under C, where C is in B and B is in A,
  // visits C, B and then A, and is refused; once stored, such a loop would keep this walk from
  // ending. A new node has no id to match, but its ancestors must still exist.
  for (let id = parentId; id; id = requireNode(id).parentId ?? null) {
    if (id === nodeId) refuse('invalid-argument', 'Ангиллыг өөрийнх нь дотор байрлуулж болохгүй.');
  }
}

export const deviceFunctions: Handlers<typeof calls> = {
  adminUpsertDeviceNode: staffFunction(({ nodeId, name, order, ...optional }) => {
    if (!name) refuse('invalid-argument', 'Нэр оруулна уу.');
    checkPlace(nodeId, optional.parentId);

    // Turns null into undefined to clear a field, and leaves values such as 0 alone.
    const cleared = Object.entries(optional).map(([key, value]) => [key, value ?? undefined]);
    const fields = { ...Object.fromEntries(cleared), name, order };
    const node = nodeId
      ? deviceNodes.update(requireNode(nodeId).id, fields)
      : deviceNodes.add({ ...fields, active: true });
    return { nodeId: node.id };
  }),

  adminDeleteDeviceNode: staffFunction(({ nodeId }) => {
    requireNode(nodeId);
    // A node without the flag counts as active, and children already switched off do not block the
    // deletion.
    if (deviceNodes.find((node) => node.parentId === nodeId && node.active !== false)) {
      refuse('failed-precondition', 'Доторх ангиллуудыг эхлээд устгана уу.');
    }
    deviceNodes.update(nodeId, { active: false });
  }),

  adminSeedDeviceNodes: staffFunction(() => {
    // Counts inactive nodes too, so a tree whose nodes were all deleted cannot be seeded again.
    if (deviceNodes.all().length > 0) refuse('failed-precondition', 'Мод хоосон биш байна.');

    Object.entries(STARTER_TREE).forEach(([group, kids], order) => {
      const { id: parentId } = deviceNodes.add({ name: group, order, active: true });
      kids.forEach(([name, priceMinMnt, priceMaxMnt], index) => {
        deviceNodes.add({ parentId, name, priceMinMnt, priceMaxMnt, order: index, active: true });
      });
    });
    // The tree was empty before, so this is the number just added: 2 groups and 4 children make 6.
    return { count: deviceNodes.all().length };
  }),
};
