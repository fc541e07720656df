/*
 * Holds the membership conditions that other functions can demand of an account: an active plan,
 * and a signed agreement or accepted terms. The require functions return quietly when the
 * condition holds and refuse otherwise, so they belong before any change they are meant to guard.
 */
import { isPlanActive } from '@/domain/membership/active-plan';
import { agreementRole, meetsTermsVersion } from '@/domain/membership/agreement';
import type { Subscription } from '@/domain/membership/records';

import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import { refuse } from '../engine/refusal';
import { setting } from '../engine/settings';
import type { User } from '../engine/users';

export const subscriptions = collection<Stored<Subscription, 'subId'>>('subscriptions');

/** The account's subscription, when it gives access now. */
export function activePlanOf({ currentSubscriptionId }: User) {
  // An account without a subscription gives undefined, the same as one whose plan has lapsed. The
  // configured grace days are passed on to the check, along with the backend's own clock.
  const sub = subscriptions.get(currentSubscriptionId);
  const graceDays = setting('subscriptionGraceDays');
  return sub && isPlanActive(sub, graceDays, now().getTime()) ? sub : undefined;
}

export function requireActivePlan(account: User): void {
  if (!activePlanOf(account)) refuse('failed-precondition', 'Идэвхтэй багц шаардлагатай.');
}

/** A business must have signed the agreement; anyone else, have accepted the terms of service. */
export function requireSignedAgreement({ type, contractSignedVersion, profile }: User): void {
  // A type with an agreement role is judged by its signed contract alone; the accepted terms are
  // not looked at.
  if (agreementRole(type)) {
    if (meetsTermsVersion(contractSignedVersion)) return;
    refuse('failed-precondition', 'Эхлээд хамтын ажиллагааны гэрээгээ байгуулна уу.');
  }
  if (!meetsTermsVersion(profile.tosAcceptedVersion)) {
    refuse('failed-precondition', 'Үйлчилгээний нөхцөлийг зөвшөөрнө үү.');
  }
}
