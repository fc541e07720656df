/*
 * Gives accounts their subscription history and then records the contract signings. Each purchase
 * is stored with an expiry worked out from its plan and date, and the account is pointed at it.
 * Signings are taken from the users in store, so accounts must come first.
 */
import { planPriceMnt } from '@/domain/membership/plan-catalogue';
import type { SubscriptionPlan } from '@/domain/platform/plans';

import { ago, now } from '../engine/clock';
import { newDigits } from '../engine/ids';
import { landingStats } from '../engine/platform';
import { updateUser, users } from '../engine/users';
import { recordSigning } from '../functions/contracts';
import { subscriptions } from '../functions/membership-rules';
import { planEnd } from '../functions/subscriptions';
import { ACCOUNTS, type AccountHandle } from './accounts';

/** Who bought which plan how many days ago, oldest first: an account's last is its current one. */
const PURCHASES: [AccountHandle, SubscriptionPlan, daysAgo: number][] = [
  ['household', '3m', 112],
  ['household', '3m', 20],
  ['household2', '1m', 10],
  ['suspended', '3m', 30],
  ['org', '3m', 230],
  ['org', '3m', 138],
  ['org', '6m', 46],
  ['org2', '1m', 24],
  ['orgUnsigned', '3m', 4],
  ['orgLapsed', '3m', 110],
  ['center', '12m', 150],
  ['center2', '6m', 60],
  ['centerIncomplete', '3m', 6],
];

export function seedMembership(): void {
  PURCHASES.forEach(([handle, plan, days], index) => {
    const { uid, type } = ACCOUNTS[handle];
    const paidAt = ago({ days });
    const expiresAt = planEnd(plan, paidAt);
    const audience = type === 'regular' ? 'household' : 'business';
    // The status is not in the table but follows from the expiry, compared with the present time
    // when the seed runs.
    const { id } = subscriptions.set(`sub-${index + 1}`, {
      userUid: uid,
      userType: type,
      plan,
      status: expiresAt > now() ? 'active' : 'expired',
      expectedAmountMnt: planPriceMnt(plan, audience, landingStats()),
      bylCheckoutId: newDigits(6),
      autoRenew: handle === 'center',
      createdAt: paidAt,
      paidAt,
      expiresAt,
    });
    // Runs for each purchase, so a later row overwrites the pointer: 'household' goes from sub-1
    // to sub-2.
    updateUser(uid, { currentSubscriptionId: id });
  });

  for (const { id: uid, ...user } of users.all()) {
    // Users without a signing time are skipped. The stored id is passed on under the name uid.
    if (user.contractSignedAt) recordSigning({ ...user, uid }, user.contractSignedAt);
  }
}
