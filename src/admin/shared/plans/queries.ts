import { additiveWrites } from '@/admin/kit';
import { fetchDoc } from '@/core/backend/read-once';

import { accountRecord } from '../account-record';
import { planRecord, type CurrentPlan } from './records';

/** By account, for the users' page and the plans' page alike. */
export const planWrites = additiveWrites(async (uid): Promise<CurrentPlan | null> => {
  const account = await fetchDoc(accountRecord, ['users', uid]);
  if (!account) return null;
  const subId = account.currentSubscriptionId;
  return { subId, sub: await fetchDoc(planRecord, ['subscriptions', subId]) };
});
