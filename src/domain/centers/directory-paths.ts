import { href } from '@/core/outside-text';

/** The accounts that have a directory of buying points. */
export type DirectoryRole = 'regular' | 'child' | 'org';

export const DIRECTORY_PATHS = {
  regular: { home: '/user', list: '/user/center' },
  child: { home: '/child', list: '/child/centers' },
  org: { home: '/org', list: '/org/centers' },
} as const satisfies Record<DirectoryRole, { home: string; list: string }>;

/** The route of a buying point's page within a role's directory. */
export function centerHref(role: DirectoryRole, centerId: string): string {
  return href(`${DIRECTORY_PATHS[role].list}/[centerId]`, { centerId });
}
