import { openBrowserTab } from '@/core/device/browser-tab';

import type { PaymentKind } from './calls';
import { confirmPayment } from './confirm-payment';

/** What every server function that starts a payment returns, beside the id of its record. */
export interface CheckoutResponse {
  free?: boolean;
  paid?: boolean;
  /** The platform is in test mode: there is no page to pay on. */
  mock?: boolean;
  checkoutUrl?: string;
}

interface Checkout {
  kind: PaymentKind;
  id: string;
  response: CheckoutResponse;
  /** Settles the payment in test mode. */
  simulate: () => Promise<unknown>;
  /** Given by a payer who must not be shown the payment page after leaving the screen. */
  inFront?: () => boolean;
}

/**
 * Takes a started payment to its end and resolves to whether nothing is left to pay.
 * Rejects when the simulator fails or the browser tab cannot be opened.
 */
export async function completeCheckout({
  kind,
  id,
  response,
  simulate,
  inFront,
}: Checkout): Promise<boolean> {
  if (response.free || response.paid) return true;
  if (response.mock) {
    await simulate();
    return true;
  }
  if (!response.checkoutUrl || inFront?.() === false) return false;
  // How the tab closed says nothing about the money: only the server knows.
  await openBrowserTab(response.checkoutUrl);
  return confirmPayment(kind, id);
}
