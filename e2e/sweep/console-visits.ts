import { plain, type Visit } from './visit';

/** The staff console's routes, with seeded ids for their parameters. */
export const consoleVisits = (): Visit[] => [
  // Console
  ...plain('/admin', '/admin/logs', '/admin/otp'),
  ...plain('/admin/settings'),

  // Operations

  // Content
  ...plain('/admin/videos'),

  // School
];
