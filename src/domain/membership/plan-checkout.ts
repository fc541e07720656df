import { paymentReturnLink } from '@/domain/payments/return-link';
import { delay } from '@/core/delay';
import { pollUntil } from '@/domain/payments/poll';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import { getCheckoutStatus, initiateSubscriptionPayment, type CheckoutStatus } from './calls';

const STATUS_TRIES = 20;
const STATUS_INTERVAL_MS = 3000;

/** A purchase's own test of whether the server's response means "paid". */
export type PaidTest = (response: CheckoutStatus) => boolean;

/** Has the server open a checkout; `returnTo` is the in-app path where the payer continues. */
export const startPlanCheckout = (plan: SubscriptionPlan, returnTo: string) =>
  initiateSubscriptionPayment({ plan, returnTo, returnUrl: paymentReturnLink() });

/** Asks about a checkout for a full minute, or until the caller has gone. Never rejects. */
export async function awaitPlanPayment(
  subId: string,
  isPaid: PaidTest,
  isAlive: () => boolean,
): Promise<boolean> {
  const paid = await pollUntil(async () => isPaid(await getCheckoutStatus({ subId })), {
    attempts: STATUS_TRIES,
    delayMs: STATUS_INTERVAL_MS,
    isAlive,
  });
  if (!paid && isAlive()) await delay(STATUS_INTERVAL_MS);
  return paid;
}
