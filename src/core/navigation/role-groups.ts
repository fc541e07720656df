/** The route group in which the accounts of one role live. */
export type RoleGroup = 'user' | 'org' | 'ctr' | 'child' | 'collector';

/** Each group's tabs, hidden ones included, by second path segment; '' is the home tab. */
export const TAB_ROUTES: Record<RoleGroup, readonly string[]> = {
  user: ['', 'center', 'wallet', 'history', 'profile'],
  org: ['', 'orders', 'centers', 'wallet', 'courses', 'profile', 'shop', 'shop-cart'],
  ctr: ['', 'active', 'discover', 'wallet', 'route'],
  child: ['', 'centers', 'points', 'history'],
  collector: ['', 'records', 'report', 'schools'],
};

/** Name of the tab navigator's route inside a role group. */
export const TABS_ROUTE = '(tabs)';

/** Name of the home tab's route inside a tab navigator. */
export const HOME_TAB = 'index';

export function isRoleGroup(text: string | undefined): text is RoleGroup {
  return text !== undefined && Object.hasOwn(TAB_ROUTES, text);
}

/** The group of an account type; every type without a group of its own is a household. */
export function roleGroupOf(type: string | null | undefined): RoleGroup {
  if (type === 'center') return 'ctr';
  return type === 'org' || type === 'child' || type === 'collector' ? type : 'user';
}

/** The name of the route that a segment of `TAB_ROUTES` stands for. */
export function tabRouteName(segment: string): string {
  return segment || HOME_TAB;
}

/** The path of a tab's first screen. */
export function tabPath(group: RoleGroup, routeName: string): string {
  return routeName === HOME_TAB ? `/${group}` : `/${group}/${routeName}`;
}
