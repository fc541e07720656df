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
import { centerCharges, requireHandover, updateHandover, type Handover } from './store';

/** Asks the buying point to pay for a settlement that the producer has confirmed. */
export function raiseCharge(handover: Handover): Handover {
  const { id: verifId, scope, centerId, totalMnt: amountMnt } = handover;
  const { checkoutId: chargeId, checkoutUrl } = createCheckout({
    title: `Дахиврын төлбөр — ${handover.producerName}`,
    amountMnt,
    onPaid: () => receivePayment(requireHandover({ scope, verifId })),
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
  return updateHandover(handover, { status: 'awaiting_center_payment', chargeId, paymentUrl });
}

/** Ends a pickup's order as its settlement ended, unless a restart has given it another. */
export function closeOrder(
  { id, orderId }: Handover,
  status: OrderStatus,
  cancelReason?: string,
): void {
  const order = pickupOrders.get(orderId);
  if (order?.verificationId !== id) return;
  const stamp =
    status === 'completed' ? { completedAt: now() } : { cancelledAt: now(), cancelReason };
  pickupOrders.update(order.id, { status, ...stamp, hasOpenIssue: undefined });
}

/** Puts the total, less the commission, into the producer's wallet, and answers that amount. */
export function creditProducer(handover: Handover): number {
  const { id, scope, producerId, totalMnt } = handover;
  const amountMnt = creditedMnt(totalMnt, BYL_FEE_RATE + setting('platformFeeRate'));
  // Capped, or rounding could leave the platform a negative share of a commission-free sale.
  const bylFeeMnt = Math.min(Math.round(totalMnt * BYL_FEE_RATE), totalMnt - amountMnt);
  bookMoney(producerId, {
    type: scope === 'verification' ? 'order_credit' : 'dropoff_credit',
    amountMnt,
    orderId: handover.orderId,
    counterpartyName: nameOf(users.require(handover.centerId)),
    bylFeeMnt,
    platformFeeMnt: totalMnt - amountMnt - bylFeeMnt,
    dedupeKey: `${scope}:${id}`,
  });
  const weighed = handover.items.filter(({ unit }) => unit === 'kg');
  addToCollected(
    'totalKg',
    sumBy(weighed, ({ quantity }) => quantity),
  );
  awardPoints(producerId, { type: 'earn_sale', amountMnt: totalMnt });
  closeOrder(handover, 'completed');
  return amountMnt;
}

/** Books a paid charge on both sides, and answers what the producer received. */
export function settleCharge(handover: Handover): number {
  requireStatus(handover, ['awaiting_center_payment'], 'Энэ нэхэмжлэх хүчингүй болсон байна.');
  centerCharges.update(handover.chargeId ?? '', { status: 'completed', completedAt: now() });
  addToTotals(handover.centerId, { lifetimePaidMnt: handover.totalMnt });
  return creditProducer(updateHandover(handover, { status: 'completed', completedAt: now() }));
}

function receivePayment(handover: Handover) {
  const { id: verifId, orderId } = handover;
  const amountMnt = settleCharge(handover);
  notify(handover.producerId, 'order_credited', { verifId, orderId, amountMnt });
  notify(handover.centerId, 'verification_completed', { verifId, orderId });
}

/** The buying point withdraws a settlement that it has not paid. */
export function cancelCharge(handover: Handover, reason: string): void {
  centerCharges.update(handover.chargeId ?? '', { status: 'cancelled' });
  closeOrder(
    updateHandover(handover, { status: 'cancelled_by_center' }),
    'cancelled_by_center',
    reason,
  );
}

/** The buying point has not paid in time. */
export function expireCharge(handover: Handover): void {
  centerCharges.update(handover.chargeId ?? '', { status: 'expired' });
  closeOrder(
    updateHandover(handover, { status: 'payment_failed' }),
    'cancelled_by_payment_failure',
  );
}

/** The producer scanned the code but never answered. */
export function autoCredit(handover: Handover): number {
  return creditProducer(
    updateHandover(handover, { status: 'auto_credited', autoCreditedAt: now() }),
  );
}
