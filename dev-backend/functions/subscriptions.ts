import { isRunningStatus } from '@/domain/membership/active-plan';
import type * as calls from '@/domain/membership/calls';
import { planOptions } from '@/domain/membership/plan-catalogue';
import { SUBSCRIPTION_PLAN_MONTHS, type SubscriptionPlan } from '@/domain/platform/plans';

import { createCheckout } from '../engine/checkouts';
import { now } from '../engine/clock';
import { config, requireTestMode } from '../engine/config';
import type { Caller, Handlers } from '../engine/handlers';
import { newDigits } from '../engine/ids';
import { landingStats } from '../engine/platform';
import { refuse } from '../engine/refusal';
import { notify, updateUser, users } from '../engine/users';
import { awardPoints } from '../ledger';
import { activePlanOf, subscriptions } from './membership-rules';

/** When a plan that starts at this moment ends. */
export function planEnd(plan: SubscriptionPlan, start: Date): Date {
  const end = new Date(start);
  end.setUTCMonth(end.getUTCMonth() + SUBSCRIPTION_PLAN_MONTHS[plan]);
  return end;
}

function ownSubscription(subId: string, caller: Caller) {
  const { uid } = caller.require();
  const sub = subscriptions.get(subId);
  return sub?.userUid === uid ? sub : refuse('not-found', 'Багц олдсонгүй.');
}

/** Makes a pending record the account's plan. What was left of the one before carries over. */
function activate(subId: string): void {
  const { userUid, plan, status, expectedAmountMnt: amountMnt } = subscriptions.require(subId);
  if (status !== 'pending_payment' || !plan) {
    refuse('failed-precondition', 'Энэ багц төлбөр хүлээгээгүй байна.');
  }
  const user = users.require(userUid);
  const previous = activePlanOf(user);
  const start = new Date(Math.max(now().getTime(), previous?.expiresAt?.getTime() ?? 0));
  const expiresAt = planEnd(plan, start);

  if (previous) subscriptions.update(previous.id, { status: 'expired', autoRenew: false });
  subscriptions.update(subId, { status: 'active', paidAt: now(), expiresAt });
  const lapsed = user.status === 'suspended' && !user.suspendedAt;
  updateUser(userUid, { currentSubscriptionId: subId, status: lapsed ? 'active' : user.status });
  awardPoints(userUid, { type: 'earn_subscription', amountMnt });
  notify(userUid, 'subscription_activated', { plan, amountMnt, expiresAtMs: expiresAt.getTime() });
}

export const subscriptionFunctions: Handlers<typeof calls> = {
  initiateSubscriptionPayment({ plan, returnTo, returnUrl }, caller) {
    const { uid, type } = caller.require('regular', 'org', 'center');
    const offers = planOptions(type === 'regular' ? 'household' : 'business', landingStats());
    const { label, priceMnt } =
      offers.find(({ id }) => id === plan) ?? refuse('invalid-argument', 'Ийм багц байхгүй байна.');

    const bylCheckoutId = newDigits(6);
    const { id: subId } = subscriptions.add({
      userUid: uid,
      userType: type,
      plan,
      status: 'pending_payment',
      expectedAmountMnt: priceMnt,
      bylCheckoutId,
      autoRenew: false,
      createdAt: now(),
    });

    if (priceMnt <= 0) {
      activate(subId);
      return { subId, activated: true };
    }
    if (config.testMode) return { subId, bylCheckoutId, mock: true };
    const { checkoutUrl } = createCheckout({
      title: `${label} багц`,
      amountMnt: priceMnt,
      returnUrl,
      next: returnTo,
      onPaid: () => activate(subId),
    });
    return { subId, bylCheckoutId, checkoutUrl };
  },

  getCheckoutStatus({ subId }, caller) {
    const { paidAt, status = 'pending_payment' } = ownSubscription(subId, caller);
    return { status: paidAt ? 'complete' : 'open', subStatus: status };
  },

  devSimulateBylPayment({ subId }, caller) {
    requireTestMode();
    activate(ownSubscription(subId, caller).id);
  },

  setSubscriptionAutoRenew({ subId, autoRenew }, caller) {
    if (!isRunningStatus(ownSubscription(subId, caller).status)) {
      refuse('failed-precondition', 'Зөвхөн идэвхтэй багцыг автоматаар сунгана.');
    }
    subscriptions.update(subId, { autoRenew: autoRenew === true });
  },
};
