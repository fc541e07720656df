/*
 * Ends orders and settlements that have waited too long, and notifies the people concerned in most
 * cases. Each pass goes through all stored rows and picks a rule by status, so a row changes at
 * most once per pass. An expired or cancelled order matches no rule afterwards and is not handled
 * again.
 */
import { SETTLEMENT_SCOPES } from '@/domain/settlement/records';

import { ago, now } from '../../engine/clock';
import { setting } from '../../engine/settings';
import { notify } from '../../engine/users';
import { autoCredit, expireCharge } from '../settlement/charges';
import {
  withScope,
  centerCharges,
  settlementsOf,
  updateSettlement,
  type ScopedSettlement,
} from '../settlement/store';
import { pickupOrders, type Order } from './store';

/** How long a haul's fee may stay unpaid. */
const HAUL_PAYMENT_HOURS = 24;

/**
 * A missing moment never counts as old, and the bound itself does: with 24 hours, an order created
 * at 10:00 lapses at 10:00 the next day. With 0 hours, the test is whether the moment has been
 * reached.
 */
const isOlder = (moment: Date | undefined, hours: number) =>
  moment !== undefined && moment <= ago({ hours });

function lapseOrder({ id: orderId, status, requesterId, expiresAt, createdAt }: Order) {
  if (status === 'open' && isOlder(expiresAt, 0)) {
    pickupOrders.update(orderId, { status: 'expired' });
    notify(requesterId, 'order_expired', { orderId });
  } else if (status === 'pending_payment' && isOlder(createdAt, HAUL_PAYMENT_HOURS)) {
    pickupOrders.update(orderId, {
      status: 'cancelled',
      cancelledAt: now(),
      haulCheckoutUrl: undefined,
    });
    notify(requesterId, 'haul_order_expired', { orderId });
  }
}

function lapseSettlement(settlement: ScopedSettlement) {
  const { id: verifId, status, producerId, centerId } = settlement;
  if (status === 'pending' && isOlder(settlement.qrExpiresAt, 0)) {
    updateSettlement(settlement, { status: 'expired' });
  } else if (status === 'locked' && isOlder(settlement.scannedAt, setting('autoCreditHours'))) {
    // autoCredit runs while the message is being put together, so the credit comes before the
    // notice and supplies its amount.
    notify(producerId, 'verification_auto_confirmed', {
      verifId,
      amountMnt: autoCredit(settlement),
    });
  } else if (
    status === 'awaiting_center_payment' &&
    isOlder(centerCharges.get(settlement.chargeId)?.createdAt, setting('chargeExpiryHours'))
  ) {
    expireCharge(settlement);
    notify(producerId, 'verification_payment_failed', { verifId });
    notify(centerId, 'charge_expired', { verifId });
  }
}

/** What the hosted backend does on a schedule: ends the orders and settlements whose time is up. */
export function enforceOrderDeadlines(): void {
  pickupOrders.all().forEach(lapseOrder);
  for (const scope of SETTLEMENT_SCOPES) {
    // Rows are read scope by scope, and each is given its scope here because the update needs to
    // know where the row belongs.
    for (const row of settlementsOf(scope).all()) lapseSettlement(withScope(scope, row));
  }
}
