import { ADMIN_COMMON } from './tables/admin/common';
import { ADMIN_CONSOLE } from './tables/admin/console';
import { ADMIN_CONTENT } from './tables/admin/content';
import { ADMIN_OPERATIONS } from './tables/admin/operations';
import { ADMIN_SCHOOL } from './tables/admin/school';

/** A table for each area of the console. */
export const STAFF_TABLES = [
  ADMIN_COMMON,
  ADMIN_CONSOLE,
  ADMIN_CONTENT,
  ADMIN_OPERATIONS,
  ADMIN_SCHOOL,
];

/** The English of the texts that only staff see, in the same form as `EN`. */
export const STAFF_EN: Readonly<Record<string, string>> = Object.assign({}, ...STAFF_TABLES);
