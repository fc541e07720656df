import { useEffect, useState, useSyncExternalStore } from 'react';

import { field, record } from '@/core/backend/fields';
import { auth } from '@/core/backend/firebase';
import { useLiveDoc } from '@/core/backend/live';
import { tabClosed } from '@/core/device/open-tabs';
import { useUid } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { released } from '@/core/screen-hold';
import { useStable } from '@/core/use-stable';

import {
  askServer,
  awaitPayment,
  completeCheckout,
  type Checkout,
  type Sale,
  type Standing,
} from './checkout';
import { endingOf, ifOpen, nextStep, type Purchase } from './purchase';

/** The last purchases, by buyer and subject. They outlive the forms. */
const purchases = new Map<string, Purchase>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function store(key: string, purchase: Purchase) {
  purchases.set(key, purchase);
  listeners.forEach((listener) => listener());
}

const openPurchase = (key: string) => ifOpen(purchases.get(key));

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
 * purchase's record, and `nextStep` decides what paying there again means.
 */
export function usePurchase({ subject, notConfirmed, onPaid, ...sale }: PurchaseOptions) {
  const uid = useUid();
  const { inFront } = useNav();
  const key = `${uid}/${subject}`;
  const unpaid = useSyncExternalStore(subscribe, () => openPurchase(key));
  const { data } = useLiveDoc(soldRecord, [sale.records, unpaid?.id]);
  const ending = endingOf(data?.status, sale.paidStatuses);
  /** The purchase that this form has said may be paid. */
  const [warnedOf, setWarnedOf] = useState<string>();

  /** Whether the buyer is still signed in, and the purchase open. */
  const isAwaited = ({ id }: Purchase) =>
    auth.currentUser?.uid === uid && openPurchase(key)?.id === id;

  /** Both the record and the server tell how a purchase stands. The first to end it counts. */
  const learn = useStable(async (purchase: Purchase, standing: Standing) => {
    if (standing === 'paid') await tabClosed().then(released);
    if (!isAwaited(purchase)) return;
    store(key, { ...purchase, standing });
    if (standing === 'paid') onPaid(purchase.order);
  });

  useEffect(() => {
    if (unpaid && ending) void learn(unpaid, ending);
  }, [unpaid, ending, learn]);

  function mayBePaid({ id }: Purchase) {
    setWarnedOf(id);
    return new Error(notConfirmed);
  }

  async function conclude(purchase: Purchase, awaitMoney: typeof completeCheckout) {
    const arrived = await awaitMoney(purchase, sale, () => isAwaited(purchase));
    if (arrived) await learn(purchase, 'paid');
    if (purchases.get(key)?.standing !== 'paid') throw mayBePaid(purchase);
  }

  return {
    unpaid,
    /** Resolves once the order is paid, unless its payment is handed over to another screen. */
    async pay(
      order: string,
      place: () => Promise<Checkout>,
      handOver?: (checkout: Checkout) => Promise<void>,
    ) {
      if (unpaid) await learn(unpaid, await askServer(unpaid.id, sale));
      const last = unpaid && purchases.get(key);
      const step = nextStep(last, order, warnedOf === last?.id);
      if (step === 'done') return;
      if (last && (step === 'warn' || !inFront())) throw mayBePaid(last);

      const purchase: Purchase =
        last && step === 'resume' ? last : { order, ...(await place()), standing: 'unclear' };
      store(key, purchase);
      await (handOver ? handOver(purchase) : conclude(purchase, completeCheckout));
    },
    /** Asks again about the last purchase. */
    async check() {
      if (unpaid) await conclude(unpaid, awaitPayment);
    },
  };
}
