import { sumBy } from '@/core/format/numbers';
import type { OrderStatus } from '@/domain/orders/status';
import { BYL_FEE_RATE } from '@/domain/platform/constants';
import { creditedMnt } from '@/domain/settlement/commission';

import { createCheckout } from '../../engine/checkouts';
import { now } from '../../engine/clock';
import { config } from '../../engine/config';
import { addToCollected } from '../../engine/platform';
import { setting } from '../../engine/settings';
import { nameOf, notify, users } from '../../engine/users';
import { addToTotals, awardPoints, bookMoney } from '../../ledger';
import { pickupOrders, requireStatus } from '../orders/store';
import { centerCharges, requireSettlement, updateSettlement, type ScopedSettlement } from './store';

/** Asks the buying point to pay for a settlement that the producer has confirmed. */
export function raiseCharge(settlement: ScopedSettlement): ScopedSettlement {
  const { id: verifId, scope, centerId, totalMnt: amountMnt } = settlement;
  const { checkoutId: chargeId, checkoutUrl } = createCheckout({
    title: `Дахиврын төлбөр — ${settlement.producerName}`,
    amountMnt,
    onPaid: () => receivePayment(requireSettlement({ scope, verifId })),
  });
  centerCharges.set(chargeId, {
    scope,
    verifId,
    centerId,
    amountMnt,
    status: 'pending',
    createdAt: now(),
  });
  // The app offers the simulated payment for a link that holds "/mock/".
  const paymentUrl = config.testMode ? `${checkoutUrl}?mode=/mock/` : checkoutUrl;
  return updateSettlement(settlement, { status: 'awaiting_center_payment', chargeId, paymentUrl });
}

/** Ends a pickup's order as its settlement ended, unless a restart has given it another. */
export function closeOrder(
  { id, orderId }: ScopedSettlement,
  status: OrderStatus,
  cancelReason?: string,
): void {
  const order = pickupOrders.get(orderId);
  if (order?.verificationId !== id) return;
  const stamp =
    status === 'completed' ? { completedAt: now() } : { cancelledAt: now(), cancelReason };
  pickupOrders.update(order.id, { status, ...stamp, hasOpenIssue: undefined });
}

/** Puts the total, less the commission, into the producer's wallet, and returns that amount. */
export function creditProducer(settlement: ScopedSettlement): number {
  const { id, scope, producerId, totalMnt } = settlement;
  // Its account may have been deleted since the weighing.
  const center = users.get(settlement.centerId);
  const amountMnt = creditedMnt(totalMnt, setting('platformFeeRate'));
  // Capped, or rounding could leave the platform a negative share of a commission-free sale.
  const bylFeeMnt = Math.min(Math.round(totalMnt * BYL_FEE_RATE), totalMnt - amountMnt);
  bookMoney(producerId, {
    type: scope === 'verification' ? 'order_credit' : 'dropoff_credit',
    amountMnt,
    orderId: settlement.orderId,
    counterpartyName: center && nameOf(center),
    bylFeeMnt,
    platformFeeMnt: totalMnt - amountMnt - bylFeeMnt,
    dedupeKey: `${scope}:${id}`,
  });
  const weighed = settlement.items.filter(({ unit }) => unit === 'kg');
  addToCollected(
    'totalKg',
    sumBy(weighed, ({ quantity }) => quantity),
  );
  awardPoints(producerId, { type: 'earn_sale', amountMnt: totalMnt });
  closeOrder(settlement, 'completed');
  return amountMnt;
}

/** Books a paid charge on both sides, and returns what the producer received. */
export function settleCharge(settlement: ScopedSettlement): number {
  requireStatus(settlement, ['awaiting_center_payment'], 'Энэ нэхэмжлэх хүчингүй болсон байна.');
  centerCharges.update(settlement.chargeId ?? '', { status: 'completed', completedAt: now() });
  addToTotals(settlement.centerId, { lifetimePaidMnt: settlement.totalMnt });
  return creditProducer(updateSettlement(settlement, { status: 'completed', completedAt: now() }));
}

function receivePayment(settlement: ScopedSettlement) {
  const { id: verifId, orderId } = settlement;
  const amountMnt = settleCharge(settlement);
  notify(settlement.producerId, 'order_credited', { verifId, orderId, amountMnt });
  notify(settlement.centerId, 'verification_completed', { verifId, orderId });
}

/** The buying point withdraws a settlement that it has not paid. */
export function cancelCharge(settlement: ScopedSettlement, reason: string): void {
  centerCharges.update(settlement.chargeId ?? '', { status: 'cancelled' });
  closeOrder(
    updateSettlement(settlement, { status: 'cancelled_by_center' }),
    'cancelled_by_center',
    reason,
  );
}

/** The buying point has not paid in time. */
export function expireCharge(settlement: ScopedSettlement): void {
  centerCharges.update(settlement.chargeId ?? '', { status: 'expired' });
  closeOrder(
    updateSettlement(settlement, { status: 'payment_failed' }),
    'cancelled_by_payment_failure',
  );
}

/** The producer scanned the code but never responded. */
export function autoCredit(settlement: ScopedSettlement): number {
  return creditProducer(
    updateSettlement(settlement, { status: 'auto_credited', autoCreditedAt: now() }),
  );
}
