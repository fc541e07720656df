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
import { publishCenter } from './centers';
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

/** Lets an account back in whose plan had lapsed, and returns whether it had. A suspension by staff stays. */
export function liftLapse(uid: string): boolean {
  const { status, suspendedAt } = users.require(uid);
  const lapsed = status === 'suspended' && !suspendedAt;
  if (lapsed) {
    updateUser(uid, { status: 'active' });
    publishCenter(uid);
  }
  return lapsed;
}

/** Makes a record the account's plan. What was left of the one before carries over. */
export function startPlan(userUid: string, subId: string, plan: SubscriptionPlan) {
  const previous = activePlanOf(users.require(userUid));
  const start = new Date(Math.max(now().getTime(), previous?.expiresAt?.getTime() ?? 0));
  const expiresAt = planEnd(plan, start);

  if (previous) subscriptions.update(previous.id, { status: 'expired', autoRenew: false });
  subscriptions.update(subId, { status: 'active', expiresAt });
  updateUser(userUid, { currentSubscriptionId: subId });
  return { expiresAt, reactivated: liftLapse(userUid) };
}

/** Starts the plan of a pending record that has been paid for. */
function activate(subId: string): void {
  const { userUid, plan, status, expectedAmountMnt: amountMnt } = subscriptions.require(subId);
  if (status !== 'pending_payment' || !plan) {
    refuse('failed-precondition', 'Энэ багц төлбөр хүлээгээгүй байна.');
  }
  subscriptions.update(subId, { paidAt: now() });
  const { expiresAt } = startPlan(userUid, subId, plan);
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
