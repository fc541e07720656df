import { errorCode } from '@/core/backend/error-message';
import { delay } from '@/core/delay';
import { openBrowserTab } from '@/core/device/browser-tab';
import { released } from '@/core/screen-hold';

import { confirmPendingPayment, type PaymentKind } from './calls';

/** What every server function that starts a payment returns, beside the id of its record. */
export interface CheckoutResponse {
  free?: boolean;
  paid?: boolean;
  /** Nothing is left to pay, but the server has yet to say that it is paid. */
  activated?: boolean;
  /** The platform is in test mode: there is no page to pay on. */
  mock?: boolean;
  /** The provider's reference. */
  bylCheckoutId?: string | number;
  checkoutUrl?: string;
}

export interface Checkout extends CheckoutResponse {
  /** Of the record that is paid for. */
  id: string;
}

/** How one kind of purchase is paid for. */
export interface Sale {
  /** The collection of its records. */
  records: string;
  /** Asks the server whether the money has arrived. */
  isPaid: (id: string) => Promise<boolean>;
  /** How often to ask after the payment page has closed; 10 times by default. */
  tries?: number;
  /** Cancels an unpaid purchase that holds what the buyer's next one may need. */
  cancel?: (id: string) => Promise<unknown>;
  /** Settles a payment in test mode. */
  simulate?: (checkout: Checkout) => Promise<unknown>;
}

export const isConfirmed = (kind: PaymentKind) => async (id: string) =>
  (await confirmPendingPayment({ kind, id })).paid === true;

/** How a purchase stands, if the server can tell. */
export async function askServer(id: string, { isPaid }: Pick<Sale, 'isPaid'>) {
  try {
    return (await isPaid(id)) ? 'paid' : 'unpaid';
  } catch (failure) {
    const code = errorCode(failure);
    // An error of our own tells the buyer why not to pay now.
    if (!code) throw failure;
    return code === 'functions/not-found' ? 'over' : undefined;
  }
}

/**
 * Asks until the money has arrived, the tries run out or nobody waits for it any more. A failed try
 * counts as "not yet".
 */
export async function awaitPayment(
  { id }: Checkout,
  { isPaid, tries = 10 }: Sale,
  isAwaited = () => true,
): Promise<boolean> {
  for (let left = tries; left > 0 && isAwaited(); left--) {
    if (await isPaid(id).catch(() => false)) return true;
    if (left > 1) await delay(3000);
  }
  return false;
}

/**
 * Takes a started payment to its end and resolves to whether nothing is left to pay.
 * Rejects when the simulator fails or the browser tab cannot be opened.
 */
export async function completeCheckout(
  checkout: Checkout,
  sale: Sale,
  isAwaited = () => true,
): Promise<boolean> {
  if (checkout.free || checkout.paid) return true;
  if (!checkout.activated) {
    if (checkout.mock && sale.simulate) {
      await sale.simulate(checkout);
      return true;
    }
    if (!checkout.checkoutUrl) return false;
    await released();
    if (!isAwaited()) return false;
    await openBrowserTab(checkout.checkoutUrl);
  }
  // How the tab closed says nothing about the money: only the server knows.
  return awaitPayment(checkout, sale, isAwaited);
}
