import { useMemo } from 'react';

import { accountRecord } from '@/admin/shared/account-record';
import { planRecord } from '@/admin/shared/plans/records';
import { withStoredId } from '@/core/backend/fields';
import { combineReads, useLiveQuery } from '@/core/backend/live';

import { joinAccounts } from './subscription-rows';

const listedPlanRecord = withStoredId(planRecord);

/** The plans that end last, each with its account. Days left are as of the latest result. */
export function useAdminSubscriptions() {
  const plans = useLiveQuery(listedPlanRecord, {
    from: ['subscriptions'],
    orderBy: ['expiresAt', 'desc'],
    limit: 400,
  });
  const accounts = useLiveQuery(accountRecord, { from: ['users'], limit: 1000 });
  const rows = useMemo(() => joinAccounts(plans.rows, accounts.rows), [plans.rows, accounts.rows]);

  return { rows, ...combineReads(plans, accounts) };
}
