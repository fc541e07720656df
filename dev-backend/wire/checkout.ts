/*
 * Serves a small payment page with one button to pay and one to cancel. The buttons post back
 * here, and the answer either redirects to the checkout's return URL or, without a usable one,
 * shows a closing page.
 */
import { groupDigits } from '@/core/format/numbers';

import { checkouts, payCheckout } from '../engine/checkouts';
import type { Route } from './http';
import { page } from './page';

const paidPage = () => page('Төлбөр төлөгдлөө', '<p>Энэ цонхыг хаана уу.</p>');

/** The payment provider's hosted page. */
export const checkoutRoutes: Route[] = [
  {
    method: 'GET',
    path: /^\/checkout\/(\w+)$/,
    answer({ params: [checkoutId] }) {
      const { id, title, amountMnt, paidAt } = checkouts.require(checkoutId);
      // Reloading after payment shows the receipt, with no button to pay again.
      if (paidAt) return paidPage();
      return page(
        title,
        `<p><strong>${groupDigits(amountMnt)}₮</strong></p>
<form method="post">
<button formaction="/checkout/${id}/pay">Төлөх</button>
<button formaction="/checkout/${id}/cancel">Цуцлах</button>
</form>`,
      );
    },
  },
  {
    method: 'POST',
    path: /^\/checkout\/(\w+)\/(pay|cancel)$/,
    answer({ params: [checkoutId, choice] }) {
      const { id, returnUrl, next } = checkouts.require(checkoutId);
      const paying = choice === 'pay';
      // Cancelling writes nothing, so the checkout can still be opened and paid later.
      if (paying) payCheckout(id);
      if (!returnUrl || !URL.canParse(returnUrl)) {
        return paying ? paidPage() : page('Төлбөр цуцлагдлаа');
      }

      const link = new URL(returnUrl);
      // `set` replaces an earlier `status` and keeps other parameters: a URL ending in `?a=1` then
      // ends in `?a=1&status=success`.
      link.searchParams.set('status', paying ? 'success' : 'cancel');
      if (next) link.searchParams.set('next', next);
      return { status: 303, headers: { location: link.href } };
    },
  },
];
