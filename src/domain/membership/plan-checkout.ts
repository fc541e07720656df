import { auth } from '@/core/backend/firebase';
import { fetchInTime } from '@/core/backend/read-once';
import { askServer, type Checkout } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import { getCheckoutStatus, initiateSubscriptionPayment } from './calls';
import { subscriptionsOf } from './queries';
import { subscriptionRecord } from './records';

/**
 * Has the server open a checkout, unless the account's last one turns out to be paid, perhaps before the
 * app was restarted. `returnTo` is the in-app path where the payer continues.
 */
export async function startPlanCheckout(
  plan: SubscriptionPlan,
  returnTo: string,
): Promise<Checkout> {
  const [last] = await fetchInTime(subscriptionRecord, subscriptionsOf(auth.currentUser?.uid, 1));
  if (last?.status === 'pending_payment') {
    const standing = await askServer(last.subId, {
      isPaid: async (subId) => (await getCheckoutStatus({ subId })).status === 'complete',
    });
    if (standing === 'paid') return { id: last.subId, order: last.plan, activated: true };
    if (standing === 'unclear') throw new Error();
  }

  const returnUrl = paymentReturnLink();
  const { subId, ...checkout } = await initiateSubscriptionPayment({ plan, returnTo, returnUrl });
  return { ...checkout, id: subId };
}
