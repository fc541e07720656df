/** The part of a navigator's state that navigation decisions read. */
export interface NavState {
  key?: string;
  index?: number;
  routes: readonly NavRoute[];
}

export interface NavRoute {
  name: string;
  params?: object;
  state?: NavState;
}

/** A focused route together with the state that holds it. */
export interface ChainLink {
  route: NavRoute;
  parent: NavState;
}

const ROUTER_WRAPPER = '__root';

export function focusedIndex(state: NavState): number {
  return state.index ?? state.routes.length - 1;
}

export function routeNamed(state: NavState | undefined, name: string): NavRoute | undefined {
  return state?.routes.find((route) => route.name === name);
}

/**
 * A route opened with a nested target has no state until it is rendered; its params tell the
 * target.
 */
export function nestedState(route: NavRoute | undefined): NavState | undefined {
  if (route?.state) return route.state;
  const target = route?.params;
  if (!target || !('screen' in target) || typeof target.screen !== 'string') return undefined;
  const params = 'params' in target && typeof target.params === 'object' ? target.params : null;
  return { routes: [{ name: target.screen, params: params ?? undefined }] };
}

/** The state of the app's root stack, without the route the router wraps around it. */
export function rootStack(containerState: NavState | undefined): NavState | undefined {
  const wrapper = routeNamed(containerState, ROUTER_WRAPPER);
  return wrapper ? nestedState(wrapper) : containerState;
}

/** The focused routes from the outside in. */
export function focusedChain(state: NavState | undefined): ChainLink[] {
  const route = state?.routes[focusedIndex(state)];
  return state && route ? [{ route, parent: state }, ...focusedChain(nestedState(route))] : [];
}
