/*
 * Checks how plans are joined with accounts, sorted under the chips and counted. One set of rows,
 * joined at a fixed time, serves the first two tests; the last joins a single plan for each case.
 */
import { accountRecord } from '@/admin/shared/account-record';
import { planRecord } from '@/admin/shared/plans/records';
import { DAY_MS } from '@/core/format/calendar';

import { countPlans, filterPlans, joinAccounts, PLAN_FILTERS } from './subscription-rows';

/**
 * Stands in for the clock, so that the days left come out the same on every run.
 */
const NOW = Date.UTC(2026, 2, 7);

/**
 * `days` counts from `NOW`: -2 ends two days before it, and null leaves the plan without an end.
 * `more` is spread last, so it can replace the user 'u1'.
 */
function plan(subId: string, status: string, days: number | null, more?: object) {
  const expiresAt = days === null ? null : new Date(NOW + days * DAY_MS);
  return planRecord.read(subId, { userUid: 'u1', status, expiresAt, ...more });
}

const ROWS = joinAccounts(
  [
    plan('long', 'active', 8, { source: 'admin_grant' }),
    plan('week', 'active', 7),
    plan('grace', 'grace', 3),
    plan('overdue', 'active', -2),
    plan('unpaid', 'pending_payment', -3),
    plan('closed', 'cancelled', -4),
    plan('old', 'expired', -5, { userUid: 'gone', userType: 'center' }),
    plan('undated', 'active', null),
  ],
  [accountRecord.read('u1', { email: 'a@b.mn', type: 'org', currentSubscriptionId: 'week' })],
  NOW,
);

test('each chip keeps its plans, in its order', () => {
  const kept = PLAN_FILTERS.map(({ value }) => [
    value,
    filterPlans(ROWS, value)
      .map(({ subId }) => subId)
      .join(),
  ]);
  // 'overdue' is kept twice, as its status is still active while its time has run out. 'undated'
  // comes first where the soonest end leads and last where the latest does.
  expect(Object.fromEntries(kept)).toEqual({
    expiring: 'grace,week',
    active: 'undated,overdue,week,long',
    grace: 'grace',
    expired: 'overdue,old',
    cancelled: 'closed',
    pending: 'unpaid',
    granted: 'long',
    all: 'long,week,grace,overdue,unpaid,closed,old,undated',
  });
  // Live are 'long', 'week' and 'grace'; the last two also expire soon. Lapsed are 'overdue' and
  // 'old', but not 'unpaid' or 'closed', though their ends have passed too.
  expect(countPlans(ROWS)).toEqual({ live: 3, expiring: 2, grace: 1, lapsed: 2 });
});

test('only the plan that a known account names is current', () => {
  expect(ROWS.filter(({ isCurrent }) => isCurrent)).toMatchObject([
    { subId: 'week', userName: 'a@b.mn', userTypeLabel: 'Байгууллага' },
  ]);
  // No account has the uid 'gone', so the uid serves as the name and the type comes from the plan.
  expect(ROWS.find(({ subId }) => subId === 'old')).toMatchObject({
    userName: 'gone',
    userEmail: '',
    userTypeLabel: 'Дахивар нөөцийн цэг',
  });
});

// An unfamiliar type on the account is shown as stored, while the same word on the plan ends as a
// dash.
test.each([
  ['partner', 'center', 'partner'],
  ['', 'center', 'Дахивар нөөцийн цэг'],
  ['', 'partner', '—'],
  [undefined, 'partner', '—'],
])("the account type %j, or else the plan's %j, reads %s", (type, userType, label) => {
  const accounts = type === undefined ? [] : [accountRecord.read('u1', { type })];
  const [row] = joinAccounts([plan('p', 'active', 1, { userType })], accounts, NOW);
  expect(row?.userTypeLabel).toBe(label);
});
