import { lastCreatedFirst } from '@/core/format/calendar';

import { pickupQrHref, walkinQrHref } from './links';
import type { Settlement, SettlementScope } from './records';

/** A settlement that waits for the buying point's payment. */
export interface PendingPayment {
  id: string;
  scope: SettlementScope;
  /** The buying point's own screen of this settlement. */
  href: string;
  producerName: string;
  totalMnt: number;
  createdAt: Date | undefined;
  /** Pickups only. */
  orderId?: string;
}

function toPayment(scope: SettlementScope, settlement: Settlement): PendingPayment {
  const { verifId: id, orderId, producerName, totalMnt, createdAt } = settlement;
  const payment = { id, scope, producerName, totalMnt, createdAt };
  return scope === 'verification'
    ? { ...payment, orderId, href: pickupQrHref(orderId, id) }
    : { ...payment, href: walkinQrHref(id) };
}

/** Both kinds as one list, newest first; of two at the same time the pickup comes first. */
export function toPendingPayments(
  pickups: readonly Settlement[],
  walkIns: readonly Settlement[],
): PendingPayment[] {
  return [
    ...pickups.map((settlement) => toPayment('verification', settlement)),
    ...walkIns.map((settlement) => toPayment('dropoff', settlement)),
  ].sort(lastCreatedFirst);
}
