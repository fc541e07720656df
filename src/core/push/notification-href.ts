import { lookup } from '@/core/lookup';
import { isRoleGroup, type RoleGroup } from '@/core/navigation/role-groups';
import { href } from '@/core/outside-text';

/** A message's data or a feed row's payload. A field of the wrong kind counts as absent. */
type Payload = Readonly<Partial<Record<'type' | 'href' | IdField, unknown>>>;
type IdField = 'orderId' | 'newsId' | 'courseId';

type Target = string | ((payload: Payload) => string);

/** One target for every group, a target for each group that has one, or none at all. */
type Rule = Target | Partial<Record<RoleGroup, Target>> | null;

const FEED = '/profile/notifications';

/** The page of the record that the payload names, else a list that leads to it. */
const recordPage =
  (pattern: string, idField: IdField, list: string): Target =>
  ({ [idField]: id }) =>
    typeof id === 'string' && id ? href(pattern, { id }) : list;

const WALLET = { user: '/user/wallet', org: '/org/wallet', ctr: '/ctr/wallet' };
const HISTORY = {
  user: '/user/history',
  org: '/org/history',
  ctr: '/ctr/history',
  child: '/child/history',
};
const HAULS = { user: '/user/haul-requests', org: '/org/haul' };
const OWN_ORDER = {
  user: '/user/sell',
  org: recordPage('/org/orders/[id]', 'orderId', '/org/orders'),
};
const PAYOUTS = '/profile/payouts';
const SUBSCRIPTION = '/profile/subscription';

const RULES = {
  order_credited: WALLET,
  verification_completed: WALLET,
  verification_auto_confirmed: WALLET,
  verification_payment_due: WALLET,
  verification_payment_failed: WALLET,
  verification_cancelled_by_center: HISTORY,
  charge_expired: WALLET,
  dispute_opened: null,
  dispute_resolved: null,

  payout_paid: PAYOUTS,
  payout_failed: PAYOUTS,
  payout_report_generated: PAYOUTS,

  order_available: { ctr: '/ctr/discover' },
  order_claimed: OWN_ORDER,
  order_released_by_center: OWN_ORDER,
  order_scheduled: OWN_ORDER,
  order_expired: { user: '/user/sell', org: '/org/orders' },
  order_cancelled: { org: '/org/orders', ctr: '/ctr/active' },
  order_issue: { ctr: '/ctr/active' },
  order_feedback: null,

  haul_order_paid: HAULS,
  haul_order_expired: HAULS,
  haul_order_completed: HISTORY,
  haul_order_refunded: WALLET,
  haul_refund_requested: '/admin/haul',
  haul_refund_pending: HAULS,
  haul_refund_declined: HAULS,

  kyc_approved: '/profile/kyc',
  kyc_rejected: '/kyc',
  account_suspended: null,
  subscription_activated: SUBSCRIPTION,
  subscription_renewal_invoice: SUBSCRIPTION,
  subscription_grace: SUBSCRIPTION,
  subscription_expired: SUBSCRIPTION,

  child_handin_recorded: { child: HISTORY.child },
  child_handin_voided: { child: HISTORY.child },

  product_order_paid: {
    user: '/user/orders',
    org: '/org/shop-orders',
    ctr: '/ctr/orders',
    child: '/child/orders',
  },
  course_booking_confirmed: '/bookings',
  course_content_ready: recordPage('/courses/[id]', 'courseId', '/bookings'),
  news_published: recordPage('/news/[id]', 'newsId', '/news'),
} satisfies Record<string, Rule>;

/** The types that the app knows. The last three have no rule: they bring their own link. */
export type NotificationType =
  keyof typeof RULES | 'admin_broadcast' | 'member_submission_new' | 'member_submission_update';

/** The payload's own link, unless it leads into the pages of another role. */
function payloadLink({ href: link }: Payload, group: RoleGroup): string | null {
  if (typeof link !== 'string' || !link) return null;
  const section = /^\/+([^/?#]+)/.exec(link)?.[1];
  return isRoleGroup(section) && section !== group ? null : link;
}

/** Where a notification leads a viewer of this group, whether tapped as a message or in the feed. */
export function notificationHref(type: string, payload: Payload, group: RoleGroup): string | null {
  const rule = lookup<Rule>(RULES, type);
  if (rule === undefined) return payloadLink(payload, group);
  const target = typeof rule === 'object' ? rule?.[group] : rule;
  return typeof target === 'function' ? target(payload) : (target ?? null);
}

/** Where a tapped message leads: to the feed when it has no route of its own. */
export function routeForPush(data: Payload, group: RoleGroup): string {
  return notificationHref(typeof data.type === 'string' ? data.type : '', data, group) ?? FEED;
}
