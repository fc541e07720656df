/** The account types that send requests. */
export type RequesterRole = 'regular' | 'org';

/** Where each of them has its haul form and its list of hauls. */
export const HAUL_ROUTES = {
  regular: { form: '/user/haul', list: '/user/haul-requests' },
  org: { form: '/org/haul', list: '/org/haul-requests' },
} as const satisfies Record<RequesterRole, unknown>;
