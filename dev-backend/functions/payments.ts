import type * as calls from '@/domain/payments/calls';
import { lookup } from '@/core/lookup';

import { collection } from '../engine/collection';
import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import type { Fields } from '../engine/values';

/** Where each kind of payment is recorded, and which field names its payer. */
const PAYABLE: Record<calls.PaymentKind, { path: string; payer: string }> = {
  order: { path: 'productOrders', payer: 'buyerUid' },
  haul: { path: 'pickupOrders', payer: 'requesterId' },
  booking: { path: 'bookings', payer: 'userUid' },
};

export const paymentFunctions: Handlers<typeof calls> = {
  // The checkout page settles its record at once, so there is nothing to fetch from the provider.
  confirmPendingPayment({ kind, id }, caller) {
    const { uid } = caller.require();
    const { path, payer } =
      lookup(PAYABLE, kind) ?? refuse('invalid-argument', 'Төлбөрийн төрөл буруу байна.');
    const record = collection<Fields>(path).get(id);
    if (record?.[payer] !== uid) refuse('not-found', 'Төлбөр олдсонгүй.');

    const unpaidStatus = record.status === 'pending_payment' || record.status === 'cancelled';
    return { paid: record.paidAt !== undefined || !unpaidStatus };
  },
};
