import { newestFirst } from '@/core/format/calendar';
import { href } from '@/core/outside-text';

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

/** The buying point's QR and payment screen of an order's settlement. */
export const pickupQrHref = (orderId: string | undefined, verifId: string): string =>
  href('/ctr/pickup/[orderId]/qr', { orderId, verifId });

/** The buying point's QR and payment screen of a walk-in. */
export const walkinQrHref = (dropoffId: string): string =>
  href('/ctr/walkin/qr/[dropoffId]', { dropoffId });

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
  ].sort(newestFirst((payment) => payment.createdAt));
}
