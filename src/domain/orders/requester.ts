import { initialsOf } from '@/core/format/initials';
import { lookup } from '@/core/lookup';

import type { PickupOrder } from './records';

type Requested = Partial<Pick<PickupOrder, 'requesterName' | 'requesterType' | 'requesterOrgType'>>;

export const PRODUCER_TYPE_LABEL = { org: 'Байгууллага', regular: 'Хувь хүн' } as const;

export const ORG_TYPE_FULL = {
  soh: 'СӨХ — Сууц өмчлөгчдийн холбоо',
  aan: 'ААН — Аж ахуйн нэгж',
} as const;

const ORG_TYPE_SHORT = { soh: 'СӨХ', aan: 'ААН' } as const;

const PRODUCER_TONE = { org: 'blue', regular: 'coral' } as const;

const typeLabel = (order: Requested) => lookup(PRODUCER_TYPE_LABEL, order.requesterType);

/** The requester's name; empty when the order has none. */
export const producerName = (order: Requested): string => order.requesterName?.trim() ?? '';

/** A one-line title, "type · name", untranslated; null without a name. */
export function producerLabel(order: Requested): string | null {
  const name = producerName(order);
  if (!name) return null;
  const type = typeLabel(order);
  return type ? `${type} · ${name}` : name;
}

/** The requester's kind in a word, for the screen to translate; empty when unknown. */
export function producerKindShort(order: Requested): string {
  const orgKind =
    order.requesterType === 'org' ? lookup(ORG_TYPE_SHORT, order.requesterOrgType) : undefined;
  return orgKind ?? typeLabel(order) ?? '';
}

/** The letters of the requester's avatar. */
export const producerInitials = (order: Requested) => initialsOf(order.requesterName);

/** The tone of the requester's avatar. */
export const producerTone = (order: Requested) =>
  lookup(PRODUCER_TONE, order.requesterType) ?? 'green';
