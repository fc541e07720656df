import { useSegments } from 'expo-router';

import { isRoleGroup, tabPath, TABS_ROUTE, type RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';

import { RoleTabBar } from './role-tab-bar';

/** The role's bar on a screen pushed above the tabs. Without `role`, the route's own group decides. */
export function FlowTabBar({ role }: { role?: RoleGroup }) {
  const { go } = useNav();
  const segments: readonly string[] = useSegments();
  const group = role ?? segments[0];

  if (!isRoleGroup(group) || segments.includes(TABS_ROUTE)) return null;
  return <RoleTabBar role={group} onTabPress={(route) => go(tabPath(group, route))} />;
}
