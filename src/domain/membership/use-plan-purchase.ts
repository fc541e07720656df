import { auth } from '@/core/backend/firebase';
import { fetchInTime } from '@/core/backend/read-once';
import { useNav } from '@/core/navigation/use-nav';
import { holdScreen } from '@/core/screen-hold';
import { useAction } from '@/core/use-action';
import { paymentReturnLink } from '@/domain/payments/return-link';
import { usePurchase, type PurchaseOptions } from '@/domain/payments/use-purchase';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import { getCheckoutStatus, initiateSubscriptionPayment, type CheckoutStatus } from './calls';
import { subscriptionsOf } from './queries';
import { subscriptionRecord } from './records';

/** The account's newest plan, if it waits for its payment. */
async function findUnpaidPlan() {
  const [last] = await fetchInTime(subscriptionRecord, subscriptionsOf(auth.currentUser?.uid, 1));
  if (last?.status !== 'pending_payment') return undefined;
  return { id: last.subId, order: last.plan ?? '' };
}

/** Has the server open a checkout. */
async function placePlan(plan: SubscriptionPlan, returnTo: string) {
  const returnUrl = paymentReturnLink();
  const { subId, ...checkout } = await initiateSubscriptionPayment({ plan, returnTo, returnUrl });
  return { ...checkout, id: subId };
}

/** An unpaid checkout goes on only for the price that is shown now. */
const orderOf = (plan: SubscriptionPlan, priceMnt: number) => `${plan} ${priceMnt}`;
const planOf = (order: string) => order.split(' ')[0] ?? '';

interface PlanPurchaseOptions extends Pick<PurchaseOptions, 'simulate' | 'handOver'> {
  /** The in-app path where the payer continues after the provider's page. */
  returnTo: string;
  /** The screen's own test of whether the server's response means "paid". */
  isPaid: (response: CheckoutStatus) => boolean;
  onPaid: (plan: string) => void;
  /** What to say of a failure that has no words of its own. */
  fallback?: string;
}

/** Buys a plan, or asks again about the one that is not paid yet. */
export function usePlanPurchase({
  returnTo,
  isPaid,
  onPaid,
  fallback,
  ...options
}: PlanPurchaseOptions) {
  const { inFront } = useNav();
  const { unpaid, pay, check } = usePurchase({
    ...options,
    subject: 'plan',
    records: 'subscriptions',
    async isPaid(subId) {
      const answer = inFront() && (await getCheckoutStatus({ subId }));
      // A screen that was left asks nothing more, and leaves a late answer to the one opened since.
      if (!answer || !inFront()) throw new Error();
      if (isPaid(answer)) return true;
      // The money has arrived, and the plan is about to start.
      if (answer.status === 'complete')
        throw new Error('Төлбөр баталгаажиж байна, түр хүлээнэ үү…');
      return false;
    },
    tries: 20,
    onPaid: (order) => onPaid(planOf(order)),
    findUnpaid: findUnpaidPlan,
    notConfirmed:
      'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол "Төлбөрөө шалгах" дарна уу.',
  });

  // Paying and checking again share one action, so that only one of them runs at a time.
  const action = useAction(
    (step: () => Promise<void>) => step(),
    fallback ?? 'Төлбөр эхлүүлэхэд алдаа гарлаа.',
  );

  return {
    busy: action.busy,
    /** The payment page is showing, or the server is asked about it. */
    checking: action.busy && unpaid !== undefined,
    error: action.error,
    pay: (plan: SubscriptionPlan, priceMnt: number) =>
      void action.run(() =>
        pay(orderOf(plan, priceMnt), () => holdScreen(() => placePlan(plan, returnTo))),
      ),
    /** Asks again about the last checkout; absent while there is none or something is running. */
    recheck: unpaid && !action.busy ? () => void action.run(check) : undefined,
  };
}

export type PlanPurchase = ReturnType<typeof usePlanPurchase>;
