import { useEffect, useState } from 'react';

import { field, record } from '@/core/backend/fields';
import { auth } from '@/core/backend/firebase';
import { useLiveDoc } from '@/core/backend/live';
import { tabClosed } from '@/core/device/open-tabs';
import { useUid } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { isScreenHeld, released } from '@/core/screen-hold';
import { sharedState } from '@/core/shared-state';
import { useStable } from '@/core/use-stable';

import { askServer, awaitPayment, completeCheckout, type Checkout, type Sale } from './checkout';
import { endingOf, nextStep, type Ending, type Purchase } from './purchase';

/**
 * The last purchase of each subject, by buyer. Its record tells how it stands, but neither which form
 * waits for it nor where it is paid. It outlives the forms, which may be left before that.
 */
const purchases = sharedState<Record<string, Purchase | undefined>>({});

const lastPurchase = (key: string) => purchases.get()[key];
const openPurchase = (key: string) => (lastPurchase(key)?.ending ? undefined : lastPurchase(key));
const store = (key: string, purchase: Purchase) =>
  purchases.set({ ...purchases.get(), [key]: purchase });

const CHECK_ORDERS =
  'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол хэдхэн минутын дараа захиалгаа шалгана уу.';

const soldRecord = record('id', { id: field.text(), status: field.text() });

export interface PurchaseOptions extends Sale {
  /** What the purchase belongs to, such as the cart: an account has one unpaid purchase for each. */
  subject: string;
  /** What to say of a payment that is not confirmed; by default, to look at the orders later. */
  notConfirmed?: string;
  /** Called once for each purchase, wherever in the app its buyer is by then. */
  onPaid: (order: string) => void;
  /** Finds what the account began to pay for before a restart, or on another device. */
  findUnpaid?: () => Promise<Purchase | undefined>;
  /** Has another screen take the payment. By default, this one opens its page and waits for it. */
  handOver?: (checkout: Checkout) => Promise<void>;
}

/**
 * Buys something. Until it is paid, the purchase stays with its subject: any form for that follows the
 * purchase's record, and `nextStep` decides what paying there again means.
 */
export function usePurchase(options: PurchaseOptions) {
  const { subject, notConfirmed = CHECK_ORDERS, onPaid, findUnpaid, handOver, ...sale } = options;
  const uid = useUid();
  const { inFront } = useNav();
  const key = `${uid}/${subject}`;
  const unpaid = purchases.use(() => openPurchase(key));
  const { data } = useLiveDoc(soldRecord, [sale.records, unpaid?.id]);
  const ending = endingOf(data?.status);
  /** The purchase that this form has said may be paid. */
  const [warnedOf, setWarnedOf] = useState<string>();

  /** Whether the buyer is still signed in, and the purchase open. */
  const isAwaited = ({ id }: Purchase) =>
    auth.currentUser?.uid === uid && openPurchase(key)?.id === id;

  /** The record and the server may both tell of the end. The first one counts. */
  const end = useStable(async (purchase: Purchase, how: Ending) => {
    // A success shows only once no payment page and no other call covers the app.
    if (how === 'paid') await tabClosed().then(released);
    if (!isAwaited(purchase)) return;
    store(key, { ...purchase, ending: how });
    if (how === 'paid') onPaid(purchase.order);
  });

  useEffect(() => {
    if (unpaid && ending) void end(unpaid, ending);
  }, [unpaid, ending, end]);

  const recall = useStable(async () => {
    const found = await findUnpaid?.();
    // An answer that comes late may tell of one that has ended since.
    if (found && found.id !== lastPurchase(key)?.id && !openPurchase(key)) store(key, found);
  });

  // A form that opens follows what it finds, and so shows a payment that arrives before the press.
  // The press asks again: this may have failed, and another device may have begun one since.
  useEffect(() => void recall().catch(() => undefined), [recall, key]);

  function warnOf(purchase?: Purchase) {
    setWarnedOf(purchase?.id);
    return new Error(notConfirmed);
  }

  /** How a purchase stands, if anybody can tell. */
  async function standingOf(purchase: Purchase) {
    const answer = await askServer(purchase.id, sale);
    if (answer === 'paid') await end(purchase, answer);
    return lastPurchase(key)?.ending ?? answer;
  }

  async function conclude(purchase: Purchase, awaitMoney: typeof completeCheckout) {
    const arrived = await awaitMoney(purchase, sale, () => isAwaited(purchase));
    if (arrived) await end(purchase, 'paid');
    if (lastPurchase(key)?.ending !== 'paid') throw warnOf(purchase);
  }

  return {
    unpaid,
    /** Resolves once the order is paid, or has been handed over. */
    async pay(order: string, place: () => Promise<Checkout>) {
      if (isScreenHeld()) throw new TypeError('Paying waits for the buyer: run it without `hold`.');
      await recall();
      const last = openPurchase(key);
      const standing = last && (await standingOf(last));
      const step = nextStep(last, order, standing, warnedOf === last?.id);
      if (step === 'done') return;
      if (!inFront()) throw new Error();
      if (step === 'warn') throw warnOf(last);
      if (last && step === 'replace' && sale.cancel) {
        await sale.cancel(last.id);
        await end(last, 'over');
        if (!inFront()) throw new Error();
      }

      const purchase = last && step === 'resume' ? last : { order, ...(await place()) };
      store(key, purchase);
      await (handOver ? handOver(purchase) : conclude(purchase, completeCheckout));
    },
    /** Asks again about the last purchase. */
    async check() {
      if (unpaid) await conclude(unpaid, awaitPayment);
    },
  };
}
