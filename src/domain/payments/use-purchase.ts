import { useEffect, useRef, useSyncExternalStore } from 'react';

import { field, record } from '@/core/backend/fields';
import { auth } from '@/core/backend/firebase';
import { useLiveDoc } from '@/core/backend/live';
import { tabClosed } from '@/core/device/open-tabs';
import { useUid } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { useStable } from '@/core/use-stable';

import { awaitPayment, completeCheckout, type Checkout, type Sale } from './checkout';

/** A checkout that is not known to be paid, with a text by which to tell what was ordered. */
type Purchase = Checkout & { order: string };

/** By the buyer and the subject. */
const purchases = new Map<string, Purchase>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function store(key: string, purchase: Purchase | undefined) {
  if (purchase) purchases.set(key, purchase);
  else purchases.delete(key);
  listeners.forEach((listener) => listener());
}

const soldRecord = record('id', { id: field.text(), status: field.text() });

interface PurchaseOptions extends Sale {
  /** What the purchase belongs to, such as the cart: an account has one unpaid purchase for each. */
  subject: string;
  /** What to say while the server cannot confirm the payment. */
  notConfirmed: string;
  /** Called once for each purchase, wherever in the app its buyer is by then. */
  onPaid: (order: string) => void;
}

/**
 * Buys something. Until it is paid, the purchase stays with its subject: any form for that follows the
 * purchase's record, and paying there again first asks about it, and then goes on with it. To order
 * something else is a new decision: the form takes it once it has said that the first may be paid.
 */
export function usePurchase({ subject, notConfirmed, onPaid, ...sale }: PurchaseOptions) {
  const uid = useUid();
  const { inFront } = useNav();
  const key = `${uid}/${subject}`;
  const unpaid = useSyncExternalStore(subscribe, () => purchases.get(key));
  const { data, confirmed } = useLiveDoc(soldRecord, [sale.records, unpaid?.id]);
  const paid = data !== null && sale.paidStatuses.includes(data.status);
  // The page of one that was cancelled may still take money.
  const hasEnded = useStable(() => (data ? /^(cancelled|expired)/.test(data.status) : confirmed));

  /** Whether the buyer is still signed in, and the purchase not known to be paid. */
  const isAwaited = (purchase: Purchase) =>
    auth.currentUser?.uid === uid && purchases.get(key) === purchase;

  // Both the record and the server's response may tell of a payment. The first one counts.
  const finish = useStable(async (purchase: Purchase) => {
    await tabClosed();
    if (!isAwaited(purchase)) return;
    store(key, undefined);
    onPaid(purchase.order);
  });

  useEffect(() => {
    if (unpaid && paid) void finish(unpaid);
  }, [unpaid, paid, finish]);

  /** The purchase that this form has said to be unconfirmed. */
  const told = useRef<Purchase>(undefined);
  function unconfirmed(purchase: Purchase) {
    told.current = purchase;
    return new Error(notConfirmed);
  }

  async function conclude(purchase: Purchase, payment: Promise<boolean>) {
    if (await payment) await finish(purchase);
    else if (isAwaited(purchase)) throw unconfirmed(purchase);
  }

  async function pay(order: string, place: () => Promise<Checkout>) {
    if (unpaid && !hasEnded()) {
      const isPaid = await sale.isPaid(unpaid.id).catch(() => undefined);
      if (isPaid || !isAwaited(unpaid)) return finish(unpaid);
      if (isPaid === undefined || !inFront()) throw unconfirmed(unpaid);
    }
    const last = hasEnded() ? undefined : unpaid;
    const goesOn = last?.order === order;
    if (last && !goesOn && told.current !== last) throw unconfirmed(last);
    const purchase = goesOn ? last : { order, ...(await place()) };
    store(key, purchase);
    if (!isAwaited(purchase)) return;
    await conclude(
      purchase,
      completeCheckout(purchase, sale, () => isAwaited(purchase)),
    );
  }

  async function check() {
    if (!unpaid) return;
    await conclude(
      unpaid,
      awaitPayment(unpaid.id, sale, () => isAwaited(unpaid)),
    );
  }

  return { unpaid, pay, check };
}
