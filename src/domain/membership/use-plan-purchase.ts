import { useState } from 'react';
import { openBrowserTab } from '@/core/device/browser-tab';
import { useUid } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import type { SubscriptionCheckout } from './calls';
import { awaitPlanPayment, startPlanCheckout, type PaidTest } from './plan-checkout';

const NOT_CONFIRMED =
  'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол "Төлбөрөө шалгах" дарна уу.';

/** A checkout with the plan it was opened for, which the selected card may no longer be. */
export interface PlanCheckout extends SubscriptionCheckout {
  plan: SubscriptionPlan;
}

interface PlanPurchaseOptions {
  /** The in-app path where the payer continues after the provider's page. */
  returnTo: string;
  isPaid: PaidTest;
  /** Takes over a test-mode checkout, which has no page to pay on. A rejection shows as `error`. */
  onTestCheckout: (checkout: PlanCheckout) => void | Promise<void>;
  onPaid: (plan: SubscriptionPlan) => void;
}

/** Buys a plan: opens the checkout, shows the provider's page, then waits for the payment. */
export function usePlanPurchase({ returnTo, isPaid, onTestCheckout, onPaid }: PlanPurchaseOptions) {
  const uid = useUid();
  const { inFront } = useNav();
  const [pending, setPending] = useState<PlanCheckout | null>(null);
  const [checking, setChecking] = useState(false);

  async function verify({ subId, plan }: PlanCheckout): Promise<void> {
    setChecking(true);
    const paid = await awaitPlanPayment(subId, isPaid, inFront);
    setChecking(false);
    if (!paid) throw new Error(NOT_CONFIRMED);
    onPaid(plan);
  }

  async function buy(plan: SubscriptionPlan): Promise<void> {
    if (!uid) return;
    const checkout = { ...(await startPlanCheckout(plan, returnTo)), plan };
    if (checkout.mock && !checkout.activated) return onTestCheckout(checkout);
    setPending(checkout);
    if (!checkout.activated && checkout.checkoutUrl) {
      if (!inFront()) return;
      await openBrowserTab(checkout.checkoutUrl);
    }
    await verify(checkout);
  }

  // Paying and checking again share one action, so that only one of them runs at a time.
  const action = useAction(
    (step: () => Promise<void>) => step(),
    'Төлбөр эхлүүлэхэд алдаа гарлаа.',
  );

  return {
    /** A checkout is being opened, or its page is showing. */
    busy: action.busy && !checking,
    checking,
    error: action.error,
    pay: (plan: SubscriptionPlan) => void action.run(() => buy(plan)),
    /** Asks again about the last checkout; absent while there is none or something is running. */
    recheck: pending && !action.busy ? () => void action.run(() => verify(pending)) : undefined,
  };
}

export type PlanPurchase = ReturnType<typeof usePlanPurchase>;
