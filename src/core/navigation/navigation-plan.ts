import {
  focusedChain,
  focusedIndex,
  nestedState,
  rootStack,
  routeNamed,
  type ChainLink,
  type NavRoute,
  type NavState,
} from './navigation-state';
import {
  HOME_TAB,
  isRoleGroup,
  TAB_ROUTES,
  tabPath,
  tabRouteName,
  TABS_ROUTE,
  type RoleGroup,
} from './role-groups';

/**
 * One router operation. With `anchor`, a navigator built on the way gets its first screen too. A
 * section entered by name is not searched for among the app's paths.
 */
export type NavStep =
  | { kind: 'navigate' | 'dismissTo'; path: string; anchor: boolean }
  | { kind: 'replace'; path: string }
  | { kind: 'enter'; section: string }
  | { kind: 'popToTop'; stackKey: string };

export type BackPlan = { kind: 'pop' } | { kind: 'go'; path: string; replace: boolean };

interface Target {
  path: string;
  group: RoleGroup;
  /** The route of the tab that the path lies in; absent for a screen pushed above the tabs. */
  tab: string | undefined;
  deep: boolean;
}

const navigate = (path: string, anchor = false): NavStep => ({ kind: 'navigate', path, anchor });
const dismissTo = (path: string, anchor = false): NavStep => ({ kind: 'dismissTo', path, anchor });
const open = (path: string, replace: boolean): NavStep =>
  replace ? { kind: 'replace', path } : navigate(path);

function groupTarget(path: string): Target | undefined {
  const segments = path
    .replace(/[?#].*/s, '')
    .split('/')
    .filter(Boolean);
  const [group, second = ''] = segments;
  if (!isRoleGroup(group)) return undefined;
  const tab = TAB_ROUTES[group].includes(second) ? tabRouteName(second) : undefined;
  return { path, group, tab, deep: segments.length > 2 };
}

/** A detail screen in a tab that was never opened would have no list beneath it. */
function needsAnchor({ tab, deep }: Target, groupRoute: NavRoute): boolean {
  if (!tab || !deep) return false;
  const tabs = routeNamed(nestedState(groupRoute), TABS_ROUTE);
  return !routeNamed(tabs?.state, tab)?.state;
}

/** The focused tab and how many screens lie above its first, when the tabs are on top. */
function focusedTab([, tabs, tab, screen]: readonly ChainLink[]) {
  if (tabs?.route.name !== TABS_ROUTE || !tab) return undefined;
  return { name: tab.route.name, depth: screen?.parent.index ?? 0 };
}

function enterGroup(target: Target, stack: NavState | undefined): NavStep[] {
  const groupRoute = stack?.routes
    .slice(0, focusedIndex(stack) + 1)
    .findLast((route) => route.name === target.group);
  if (!groupRoute) {
    if (target.path === `/${target.group}`) return [{ kind: 'enter', section: target.group }];
    // Home is the anchor itself, and the option would only show up in its address.
    return [dismissTo(target.path, target.tab !== HOME_TAB)];
  }

  const arrive = dismissTo(target.path, needsAnchor(target, groupRoute));
  const { key, routes = [] } = groupRoute.state ?? {};
  const tabsCovered = routes.length > 1 && routes[0]?.name === TABS_ROUTE;
  return target.tab && key && tabsCovered
    ? [{ kind: 'popToTop', stackKey: key }, arrive]
    : [arrive];
}

/** The router operations that lead from the container's state to `path`, in order. */
export function planGo(state: NavState | undefined, path: string, replace: boolean): NavStep[] {
  const target = groupTarget(path);
  if (!target) return [open(path, replace)];

  const stack = rootStack(state);
  const chain = focusedChain(stack);
  const [top, inner] = chain;
  if (top?.route.name !== target.group) return enterGroup(target, stack);

  const tabsOnTop = inner?.route.name === TABS_ROUTE;
  // Replacing the tab navigator itself would leave the group without its tabs.
  if (!target.tab) return [open(path, replace && !tabsOnTop)];

  const anchor = needsAnchor(target, top.route);
  if (!tabsOnTop) return [dismissTo(path, anchor)];

  const current = focusedTab(chain);
  if (current?.name === target.tab) {
    return [!target.deep && current.depth > 0 ? dismissTo(path) : open(path, replace)];
  }
  const switchTab = navigate(path, anchor);
  return replace && current && current.depth > 0
    ? [dismissTo(tabPath(target.group, current.name)), switchTab]
    : [switchTab];
}

/**
 * Unwinds the stack in front to its first page and opens `path` above it. The stack's own home
 * takes that page's place instead, if a link began the stack somewhere else.
 */
export function planSection(state: NavState | undefined, path: string): NavStep[] {
  const [group, page] = focusedChain(rootStack(state));
  const arrive = path === `/${group?.route.name}` ? dismissTo(path) : navigate(path);
  const { key, routes = [] } = page?.parent ?? {};
  return key && routes.length > 1 ? [{ kind: 'popToTop', stackKey: key }, arrive] : [arrive];
}

/** What "back" means: a tab's first screen leads home, a dead end leads to the fallback. */
export function planBack(
  state: NavState | undefined,
  canGoBack: boolean,
  fallback = '/',
): BackPlan {
  const chain = focusedChain(rootStack(state));
  const group = chain[0]?.route.name;
  const tab = focusedTab(chain);
  const leave: BackPlan = { kind: 'go', path: fallback, replace: true };

  if (isRoleGroup(group) && tab?.depth === 0) {
    return tab.name === HOME_TAB ? leave : { kind: 'go', path: `/${group}`, replace: false };
  }
  return canGoBack ? { kind: 'pop' } : leave;
}
