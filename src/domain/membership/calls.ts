import { serverFunction } from '@/core/backend/server-function';
import type { CheckoutResponse } from '@/domain/payments/checkout';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import type { SubscriptionStatus } from './records';

export type SubscriptionCheckout = CheckoutResponse & { subId: string };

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
  'ask',
);

export const devSimulateBylPayment = serverFunction<{ subId: string }>('devSimulateBylPayment');

export const setSubscriptionAutoRenew = serverFunction<{ subId: string; autoRenew: boolean }>(
  'setSubscriptionAutoRenew',
);
