import { serverFunction } from '@/core/backend/server-function';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import type { SubscriptionStatus } from './records';

export interface SubscriptionCheckout {
  subId: string;
  /** The plan is active at once; there is nothing to pay. */
  activated?: boolean;
  /** The platform is in test mode: the record is settled with `devSimulateBylPayment`. */
  mock?: boolean;
  bylCheckoutId?: string | number;
  checkoutUrl?: string;
}

export interface CheckoutStatus {
  /** "complete" once the provider reports the checkout paid. */
  status: string;
  subStatus: SubscriptionStatus;
}

export const initiateSubscriptionPayment = serverFunction<
  { plan: SubscriptionPlan; returnTo: string; returnUrl: string },
  SubscriptionCheckout
>('initiateSubscriptionPayment');

/** Also brings the record up to date with the provider's checkout. */
export const getCheckoutStatus = serverFunction<{ subId: string }, CheckoutStatus>(
  'getCheckoutStatus',
  { repeatable: true },
);

export const devSimulateBylPayment = serverFunction<{ subId: string }>('devSimulateBylPayment');

export const setSubscriptionAutoRenew = serverFunction<{ subId: string; autoRenew: boolean }>(
  'setSubscriptionAutoRenew',
);
