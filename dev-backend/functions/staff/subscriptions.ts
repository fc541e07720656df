/*
 * Grants, re-dates or closes an account's plan through a single staff call. `adminSetSubscription`
 * checks the account and the reason, prepares the audit entry and then hands over to one function
 * per action. Changes of date and closures act on the plan that the account's
 * `currentSubscriptionId` points to, whereas a grant adds a new one.
 */
import type * as calls from '@/admin/shared/plans/calls';
import { GRANTED_BY_STAFF } from '@/admin/shared/plans/plan-rules';
import { isRunningStatus } from '@/domain/membership/active-plan';
import { FULL_PLANS, type SubscriptionPlan } from '@/domain/platform/plans';

import { now } from '../../engine/clock';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify, users } from '../../engine/users';
import { subscriptions } from '../membership-rules';
import { liftLapse, startPlan } from '../subscriptions';
import { requireReason, staffFunction } from './staff-function';
import { targetAccount } from './users';

/**
 * Opens the audit summary, which `subscription.set` needs because the console has no label for it.
 */
const SUMMARIES = {
  grant: 'Багц олгов',
  setExpiry: 'Багцын дуусах огноог өөрчлөв',
  cancel: 'Багц хаав',
};

const currentPlanOf = (uid: string) =>
  subscriptions.require(users.require(uid).currentSubscriptionId, 'Багц олдсонгүй.');

/** A free plan. It has no `paidAt`, so it is no part of the account's payment history. */
export function grantPlan(userUid: string, plan: SubscriptionPlan, grantedReason: string) {
  if (!FULL_PLANS.includes(plan)) refuse('invalid-argument', 'Ийм багц байхгүй байна.');
  const { id } = subscriptions.add({
    userUid,
    userType: users.require(userUid).type,
    plan,
    expectedAmountMnt: 0,
    autoRenew: false,
    source: GRANTED_BY_STAFF,
    grantedReason,
    createdAt: now(),
  });
  // Comes after the record is stored, since it needs the id. The expiry that it returns goes into
  // the notice.
  const { expiresAt, reactivated } = startPlan(userUid, id, plan);
  notify(userUid, 'subscription_activated', { plan, expiresAtMs: expiresAt.getTime() });
  return { reactivated };
}

function setExpiry(userUid: string, expiresAtMs: number) {
  // NaN would make an invalid date, which compares as false below and so would be treated as lying
  // in the future.
  if (!Number.isFinite(expiresAtMs)) refuse('invalid-argument', 'Огноо буруу байна.');
  const { id, status } = currentPlanOf(userUid);
  const expiresAt = new Date(expiresAtMs);
  // A date that is not in the future ends a running plan at once. A plan that was not running,
  // such as a cancelled one, keeps its status and only gets the new date.
  if (expiresAt <= now()) {
    subscriptions.update(id, { expiresAt, status: isRunningStatus(status) ? 'expired' : status });
    return {};
  }
  // A future date makes the plan active whatever its status was, even cancelled, and then lifts a
  // lapse on the account.
  subscriptions.update(id, { expiresAt, status: 'active' });
  return { reactivated: liftLapse(userUid) };
}

/** The account itself stays active. */
export function closePlan(userUid: string) {
  const { id, status } = currentPlanOf(userUid);
  // Only a repeated cancellation is refused; an expired plan can still be closed.
  if (status === 'cancelled') refuse('failed-precondition', 'Багц хаагдсан байна.');
  subscriptions.update(id, { status: 'cancelled', autoRenew: false });
  return {};
}

export const planFunctions: Handlers<typeof calls> = {
  adminSetSubscription: staffFunction(({ userUid, ...change }, staff) => {
    targetAccount(userUid, staff);
    requireReason(change.reason);
    // Can be set before the work is done, because the entry is written only if the call succeeds.
    staff.describe({ summary: `${SUMMARIES[change.action]}: ${change.reason}`, meta: change });

    switch (change.action) {
      case 'grant':
        return grantPlan(userUid, change.plan, change.reason);
      case 'setExpiry':
        return setExpiry(userUid, change.expiresAtMs);
      case 'cancel':
        return closePlan(userUid);
      // The types rule this out, but nothing above checks the action at run time. Refusing also
      // keeps the odd summary out of the log.
      default:
        return refuse('invalid-argument', 'Хүсэлт буруу байна.');
    }
  }, 'subscription.set'),
};
