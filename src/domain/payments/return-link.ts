import { appLink } from '@/core/device/app-link';
import { isTabOpen } from '@/core/device/open-tabs';

/** Where the provider's page sends the payer back to; every call that starts a payment carries it. */
export const paymentReturnLink = () => appLink('/payment/return');

/**
 * Whether an incoming link only closes the tab that a paying screen is waiting for. That screen goes
 * on to confirm the payment and show the outcome, so following the link would take it away too soon.
 */
export const isAwaitedReturn = (link: string) =>
  isTabOpen() && /\/payment\/return\/?([?#]|$)/.test(link);
