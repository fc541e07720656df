import { now } from './clock';
import { collection } from './collection';
import { config } from './config';
import { transact } from './store';

interface Checkout {
  title: string;
  amountMnt: number;
  /** The app link that the page sends the payer back to; without one it asks to be closed. */
  returnUrl?: string;
  /** The in-app path where the payer continues. */
  next?: string;
  /** What the provider's webhook would set off. Runs once; a refusal leaves the checkout unpaid. */
  onPaid: () => void;
}

export const checkouts = collection<Checkout & { paidAt?: Date }>('_checkouts');

/** Opens a payment page. Leaving the page does not close it: it can be paid later. */
export function createCheckout(checkout: Checkout): { checkoutId: string; checkoutUrl: string } {
  const { id } = checkouts.add(checkout);
  return { checkoutId: id, checkoutUrl: `${config.origin}/checkout/${id}` };
}

export function payCheckout(checkoutId: string): void {
  const checkout = checkouts.require(checkoutId, 'Нэхэмжлэх олдсонгүй.');
  if (checkout.paidAt) return;
  transact(() => {
    checkouts.update(checkoutId, { paidAt: now() });
    checkout.onPaid();
  });
}
