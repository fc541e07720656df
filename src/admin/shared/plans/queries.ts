import { accountRecord } from '@/admin/shared/account-record';
import { fetchRecord } from '@/core/backend/read-once';

import { planRecord } from './records';

/** An account's current plan as the server has it. */
export async function fetchPlan(userUid: string) {
  const subId = (await fetchRecord(accountRecord, ['users', userUid]))?.currentSubscriptionId;
  return subId ? fetchRecord(planRecord, ['subscriptions', subId]) : null;
}
