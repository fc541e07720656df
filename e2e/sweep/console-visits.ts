import { at, plain, seededId, type Visit } from './visit';

/** The staff console's routes, with seeded ids for their parameters. */
export const consoleVisits = (): Visit[] => [
  // Console
  ...plain('/admin/profile'),
  ...plain('/admin', '/admin/logs', '/admin/otp'),
  ...plain('/admin/settings', '/admin/users'),

  // Operations
  ...plain('/admin/kyc', '/admin/subscriptions'),
  at('/admin/kyc/[uid]', { uid: 'kyc-resubmitted' }),
  ...plain('/admin/disputes', '/admin/payouts', '/admin/transactions', '/admin/settlements'),
  ...plain('/admin/haul', '/admin/product-orders', '/admin/bookings'),
  ...plain('/admin/feedback', '/admin/volunteers'),
  at('/admin/disputes/[id]', { id: seededId('disputes', { status: 'open' }) }),

  // Content
  ...plain('/admin/rates', '/admin/devices', '/admin/contracts'),
  ...plain('/admin/campaigns', '/admin/notifications'),
  ...plain('/admin/videos'),
  ...plain('/admin/courses', '/admin/news', '/admin/comments', '/admin/products'),
  ...plain('/admin/intro', '/admin/banner'),

  // School
  ...plain('/admin/children', '/admin/child-items', '/admin/child-report'),
];
