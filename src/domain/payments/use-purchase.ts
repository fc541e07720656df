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

/**
 * The last purchase of each subject, by buyer. Its record tells how it stands, but neither which form
 * waits for it nor where it is paid. It outlives the forms, which may be left before that.
 */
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

export interface PurchaseOptions extends Sale {
  /** What the purchase belongs to, such as the cart: an account has one unpaid purchase for each. */
  subject: string;
  /** What to say while the server cannot confirm the payment. */
  notConfirmed: string;
  /** Called once for each purchase, wherever in the app its buyer is by then. */
  onPaid: (order: string) => void;
  /** Finds what was left unpaid before the app was restarted. */
  findUnpaid?: () => Promise<Pick<Purchase, 'id' | 'order'> | undefined>;
  /** Has another screen take the payment. By default, this one opens its page and waits for it. */
  handOver?: (checkout: Checkout) => Promise<void>;
}

/**
 * Buys something. Until it is paid, the purchase stays with its subject: any form for that follows the
 * purchase's record, and `nextStep` decides what paying there again means.
 */
export function usePurchase(options: PurchaseOptions) {
  const { subject, notConfirmed, onPaid, findUnpaid, handOver, ...sale } = options;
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
    // A success shows only once no payment page and no other call covers the app.
    if (standing === 'paid') await tabClosed().then(released);
    if (!isAwaited(purchase)) return;
    store(key, { ...purchase, standing });
    if (standing === 'paid') onPaid(purchase.order);
  });

  useEffect(() => {
    if (unpaid && ending) void learn(unpaid, ending);
  }, [unpaid, ending, learn]);

  const recall = useStable(async () => {
    const found = await findUnpaid?.();
    if (found && !purchases.has(key)) store(key, { ...found, standing: 'unclear', recalled: true });
  });

  useEffect(() => {
    // A failure here does no harm, since nothing is charged before this has succeeded.
    recall().catch(() => undefined);
  }, [recall, key]);

  function mayBePaid(purchase?: Purchase) {
    setWarnedOf(purchase?.id);
    return new Error(notConfirmed);
  }

  async function conclude(purchase: Purchase, awaitMoney: typeof completeCheckout) {
    const arrived = await awaitMoney(purchase, sale, () => isAwaited(purchase));
    if (arrived) await learn(purchase, 'paid');
    if (purchases.get(key)?.standing !== 'paid') throw mayBePaid(purchase);
  }

  return {
    unpaid,
    /** Resolves once the order is paid, or has been handed over. */
    async pay(order: string, place: () => Promise<Checkout>) {
      await recall();
      const open = openPurchase(key);
      if (open) await learn(open, await askServer(open.id, sale));
      const last = open && purchases.get(key);
      const step = nextStep(last, order, warnedOf === last?.id);
      if (step === 'done') return;
      if (step === 'warn' || !inFront()) throw mayBePaid(last);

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
