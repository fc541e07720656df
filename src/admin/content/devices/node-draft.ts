import type { DeviceNode } from '@/domain/devices/records';

import type { NodeUpsert } from './calls';

export interface NodeDraft {
  parentId: string | null;
  name: string;
  note: string;
  imageUrl: string;
  imagePublicId: string;
  priceMinMnt: string;
  priceMaxMnt: string;
  order: string;
}

export const BLANK_NODE: NodeDraft = {
  parentId: null,
  name: '',
  note: '',
  imageUrl: '',
  imagePublicId: '',
  priceMinMnt: '',
  priceMaxMnt: '',
  order: '',
};

export function draftOf(node: DeviceNode): NodeDraft {
  return {
    parentId: node.parentId ?? null,
    name: node.name,
    note: node.note ?? '',
    imageUrl: node.imageUrl ?? '',
    imagePublicId: node.imagePublicId ?? '',
    priceMinMnt: String(node.priceMinMnt ?? ''),
    priceMaxMnt: String(node.priceMaxMnt ?? ''),
    order: String(node.order),
  };
}

/** Why the draft cannot be saved, or null. */
export function draftProblem({ name, priceMinMnt: min, priceMaxMnt: max }: NodeDraft) {
  if (!name.trim()) return 'Нэр оруулна уу.';
  if ((min === '') !== (max === '')) {
    return 'Үнийг хоёуланг нь бөглөнө үү, эсвэл хоёуланг нь хоосон үлдээнэ үү.';
  }
  return Number(max) < Number(min) ? 'Дээд үнэ доод үнээс бага байж болохгүй.' : null;
}

const priceOf = (text: string) => (text === '' ? null : Number(text));

export function upsertOf(draft: NodeDraft, nodeId: string | null): NodeUpsert {
  return {
    nodeId,
    parentId: draft.parentId,
    name: draft.name.trim(),
    note: draft.note.trim() || null,
    imageUrl: draft.imageUrl || null,
    imagePublicId: draft.imagePublicId || null,
    priceMinMnt: priceOf(draft.priceMinMnt),
    priceMaxMnt: priceOf(draft.priceMaxMnt),
    order: Number(draft.order),
  };
}
