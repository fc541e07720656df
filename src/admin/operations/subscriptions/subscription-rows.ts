/*
 * Joins membership plans with their accounts and decides under which chips and counters each one
 * falls. `joinAccounts` works out the days left once, and the filters and counts then rely on the
 * finished rows. The expiring, grace and expired chips use the same tests as their counters, so
 * the two agree. A plan can fall under several chips: one with status 'active' whose time has run
 * out is both active and expired.
 */
import type { SearchTexts } from '@/admin/kit';
import { userTypeLabel } from '@/admin/shared/account-labels';
import { accountName, type Account } from '@/admin/shared/account-record';
import { daysLeftOf, EXPIRY_WARNING_DAYS, isGranted } from '@/admin/shared/plans/plan-rules';
import type { Plan, PlanHolder } from '@/admin/shared/plans/records';
import { newestFirst } from '@/core/format/calendar';
import { spaced } from '@/core/format/join';
import { isRunningStatus } from '@/domain/membership/active-plan';
import { planLabel } from '@/domain/membership/plan-label';

export interface AdminSubscriptionRow extends Plan {
  userName: string;
  userEmail: string;
  /** In Mongolian. */
  userTypeLabel: string;
  /**
   * Null when the plan has no end to count to.
   */
  daysLeft: number | null;
  /** The account names this plan as its own. Only then can staff act on it. */
  isCurrent: boolean;
}

type Row = AdminSubscriptionRow;

/**
 * All rows are measured against one `now`, and their days left stay as they are until the next
 * join.
 */
export function joinAccounts(
  plans: readonly Plan[],
  accounts: readonly Account[],
  now = Date.now(),
): Row[] {
  const byUid = new Map(accounts.map((account) => [account.uid, account]));

  return plans.map((plan) => {
    // Undefined when the plan's account is not among those given. The uid then serves as the name,
    // the e-mail is empty and the plan is not current.
    const account = byUid.get(plan.userUid);
    return {
      ...plan,
      userName: account ? accountName(account) : plan.userUid,
      userEmail: account?.email ?? '',
      userTypeLabel: userTypeLabel(account?.type || plan.userType) || '—',
      daysLeft: daysLeftOf(plan, now),
      isCurrent: account?.currentSubscriptionId === plan.subId,
    };
  });
}

export function holderOf(row: Row): PlanHolder {
  // The row itself serves as the plan, since it extends `Plan`.
  return { userUid: row.userUid, userName: row.userName, sub: row };
}

const hasStatus = (status: string) => (row: Row) => row.status === status;

/**
 * Stricter than the 'active' chip, which goes by status alone. A plan without an end counts as
 * having 0 days left and so is not live.
 */
const isLive = ({ status, daysLeft }: Row) => isRunningStatus(status) && (daysLeft ?? 0) > 0;

/**
 * The limit itself is included: in the tests a plan with 7 days left is expiring and one with 8 is
 * not.
 */
const isExpiring = (row: Row) => isLive(row) && (row.daysLeft ?? 0) <= EXPIRY_WARNING_DAYS;

/** Also a plan whose time has run out before the server has marked it. */
function isLapsed({ status, daysLeft }: Row): boolean {
  // These two have chips of their own and stay out of the lapsed ones even when their end has
  // passed.
  if (status === 'cancelled' || status === 'pending_payment') return false;
  return status === 'expired' || (daysLeft !== null && daysLeft <= 0);
}

const latestFirst = newestFirst((row: Row) => row.expiresAt);
/**
 * Swapping the arguments turns the order round, and that moves plans without an end from last to
 * first.
 */
const soonestFirst = (a: Row, b: Row) => latestFirst(b, a);

export const PLAN_FILTERS = [
  { value: 'expiring', label: `Дуусах гэж байна (${EXPIRY_WARNING_DAYS} хоног)` },
  { value: 'active', label: 'Идэвхтэй' },
  { value: 'grace', label: 'Хөнгөлөлттэй хугацаа' },
  { value: 'expired', label: 'Хугацаа дууссан' },
  { value: 'cancelled', label: 'Хаагдсан' },
  { value: 'pending', label: 'Төлбөр хүлээгдэж' },
  { value: 'granted', label: 'Админ олгосон' },
  { value: 'all', label: 'Бүгд' },
] as const;
export type PlanFilter = (typeof PLAN_FILTERS)[number]['value'];

/**
 * Keyed by `PlanFilter`, which is derived from the chips, so a chip added without a rule does not
 * compile.
 */
const FILTER_RULES: Record<
  PlanFilter,
  { matches: (row: Row) => boolean; order: typeof latestFirst }
> = {
  expiring: { matches: isExpiring, order: soonestFirst },
  active: { matches: hasStatus('active'), order: soonestFirst },
  grace: { matches: hasStatus('grace'), order: soonestFirst },
  expired: { matches: isLapsed, order: latestFirst },
  cancelled: { matches: hasStatus('cancelled'), order: latestFirst },
  pending: { matches: hasStatus('pending_payment'), order: latestFirst },
  granted: { matches: isGranted, order: latestFirst },
  all: { matches: () => true, order: latestFirst },
};

export function filterPlans(rows: readonly Row[], filter: PlanFilter): Row[] {
  const { matches, order } = FILTER_RULES[filter];
  // `filter` returns a new array, so sorting in place leaves the caller's rows as they were.
  return rows.filter(matches).sort(order);
}

export function countPlans(rows: readonly Row[]) {
  return {
    live: rows.filter(isLive).length,
    expiring: rows.filter(isExpiring).length,
    grace: rows.filter(hasStatus('grace')).length,
    lapsed: rows.filter(isLapsed).length,
  };
}

/** One text, so that a search may run from one field into the next. */
export const planSearchTexts: SearchTexts<Row> = (row) => [
  spaced(row.userName, row.userEmail, row.userTypeLabel, planLabel(row.plan)),
];
