import { useNav } from '@/core/navigation/use-nav';
import { holdScreen } from '@/core/screen-hold';
import { useAction } from '@/core/use-action';
import { usePurchase, type PurchaseOptions } from '@/domain/payments/use-purchase';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import { getCheckoutStatus, type CheckoutStatus } from './calls';
import { findUnpaidPlan, startPlanCheckout } from './plan-checkout';

interface PlanPurchaseOptions extends Pick<PurchaseOptions, 'simulate' | 'handOver'> {
  /** The in-app path where the payer continues after the provider's page. */
  returnTo: string;
  /** The screen's own test of whether the server's response means "paid". */
  isPaid: (response: CheckoutStatus) => boolean;
  onPaid: (plan: string) => void;
}

/** Buys a plan, or asks again about the one that is not paid yet. */
export function usePlanPurchase({ returnTo, isPaid, ...options }: PlanPurchaseOptions) {
  const { inFront } = useNav();
  const { unpaid, pay, check } = usePurchase({
    ...options,
    subject: 'plan',
    records: 'subscriptions',
    // A screen that was left asks nothing more, and leaves a late answer to the one opened since.
    isPaid: async (subId) => inFront() && isPaid(await getCheckoutStatus({ subId })) && inFront(),
    tries: 20,
    findUnpaid: findUnpaidPlan,
    notConfirmed:
      'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол "Төлбөрөө шалгах" дарна уу.',
  });

  // Paying and checking again share one action, so that only one of them runs at a time.
  const action = useAction(
    (step: () => Promise<void>) => step(),
    'Төлбөр эхлүүлэхэд алдаа гарлаа.',
  );

  return {
    /** A checkout is being opened. */
    busy: action.busy && !unpaid,
    /** Its page is showing, or the server is asked about it. */
    checking: action.busy && unpaid !== undefined,
    error: action.error,
    pay: (plan: SubscriptionPlan) =>
      void action.run(() => pay(plan, () => holdScreen(() => startPlanCheckout(plan, returnTo)))),
    /** Asks again about the last checkout; absent while there is none or something is running. */
    recheck: unpaid && !action.busy ? () => void action.run(check) : undefined,
  };
}

export type PlanPurchase = ReturnType<typeof usePlanPurchase>;
