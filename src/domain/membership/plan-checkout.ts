import { auth } from '@/core/backend/firebase';
import { fetchInTime } from '@/core/backend/read-once';
import type { Checkout } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import { initiateSubscriptionPayment } from './calls';
import { subscriptionsOf } from './queries';
import { subscriptionRecord } from './records';

/** The account's newest plan, if it waits for its payment. */
export async function findUnpaidPlan() {
  const [last] = await fetchInTime(subscriptionRecord, subscriptionsOf(auth.currentUser?.uid, 1));
  if (last?.status !== 'pending_payment') return undefined;
  return { id: last.subId, order: last.plan ?? '' };
}

/** Has the server open a checkout. `returnTo` is the in-app path where the payer continues. */
export async function startPlanCheckout(
  plan: SubscriptionPlan,
  returnTo: string,
): Promise<Checkout> {
  const returnUrl = paymentReturnLink();
  const { subId, ...checkout } = await initiateSubscriptionPayment({ plan, returnTo, returnUrl });
  return { ...checkout, id: subId };
}
