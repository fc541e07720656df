import { openBrowserTab } from '@/core/device/browser-tab';

import type { PaymentKind } from './calls';
import { confirmPayment } from './confirm-payment';

/** What every server function that starts a payment returns, beside the id of its record. */
export interface CheckoutAnswer {
  free?: boolean;
  paid?: boolean;
  /** The platform is in test mode: there is no page to pay on. */
  mock?: boolean;
  checkoutUrl?: string;
}

interface Checkout {
  kind: PaymentKind;
  id: string;
  answer: CheckoutAnswer;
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
  answer,
  simulate,
  inFront,
}: Checkout): Promise<boolean> {
  if (answer.free || answer.paid) return true;
  if (answer.mock) {
    await simulate();
    return true;
  }
  if (!answer.checkoutUrl || inFront?.() === false) return false;
  // How the tab closed says nothing about the money: only the server knows.
  await openBrowserTab(answer.checkoutUrl);
  return confirmPayment(kind, id);
}
