import { createNav } from './create-nav';
import { planBack, planGo, type NavStep } from './navigation-plan';
import type { NavRoute, NavState } from './navigation-state';

type Child = string | NavRoute;

/** A navigator whose last child is the focused one. */
function nest(name: string, ...children: Child[]): NavRoute {
  const routes = children.map((child) => (typeof child === 'string' ? { name: child } : child));
  return { name, state: { key: `${name}-key`, index: routes.length - 1, routes } };
}

const app = (...sections: Child[]): NavState => ({ routes: [nest('__root', ...sections)] });
const tabs = (...children: Child[]) => nest('(tabs)', ...children);

const home = app(nest('user', tabs('center', 'index')));
const wallet = app(nest('user', tabs('index', 'wallet')));
const detail = app(nest('user', tabs('index', nest('center', 'index', '[centerId]'))));
const shop = app(nest('user', tabs('index'), 'shop'));
const feedOver = (...org: Child[]) => app(nest('org', ...org), nest('profile', 'notifications'));
const undrawn = app({ name: 'user', params: { screen: '(tabs)', params: { screen: 'index' } } });

function spell(step: NavStep) {
  if (step.kind === 'popToTop') return `popToTop ${step.stackKey}`;
  if (step.kind === 'enter') return `enter ${step.section}`;
  return `${step.kind} ${step.path}${'anchor' in step && step.anchor ? ' anchored' : ''}`;
}

describe('planGo', () => {
  test.each([
    ['a plain path', home, '/news/abc', false, ['navigate /news/abc']],
    ['a plain path, replacing', home, '/', true, ['replace /']],
    ['another tab', home, '/user/wallet', false, ['navigate /user/wallet']],
    ['a hidden tab', shop, '/user/profile', false, ['dismissTo /user/profile']],
    ['home with a query', shop, '/user?tab=1', false, ['dismissTo /user?tab=1']],
    ['home with a fragment', shop, '/user/#x', false, ['dismissTo /user/#x']],
    ['a page never replaces the tabs', home, '/user/haul', true, ['navigate /user/haul']],
    ['nor tabs not drawn yet', undrawn, '/user/haul', true, ['navigate /user/haul']],
    ['a page replaces a page', shop, '/user/haul', true, ['replace /user/haul']],
    [
      'a detail in an unopened tab',
      home,
      '/user/center/a',
      false,
      ['navigate /user/center/a anchored'],
    ],
    ['the same from a page', shop, '/user/center/a', false, ['dismissTo /user/center/a anchored']],
    ['a detail back to its list', detail, '/user/center', false, ['dismissTo /user/center']],
    ['a detail to another', detail, '/user/center/b', false, ['navigate /user/center/b']],
    ['a tab keeps its stack', detail, '/user/wallet', false, ['navigate /user/wallet']],
    [
      'unless replaced',
      detail,
      '/user/wallet',
      true,
      ['dismissTo /user/center', 'navigate /user/wallet'],
    ],
    ['a group not yet entered', app('intro'), '/ctr', true, ['enter ctr']],
    ['an unreadable state', undefined, '/ctr/shop', false, ['dismissTo /ctr/shop anchored']],
    [
      'a covered group',
      feedOver(tabs('index'), 'create'),
      '/org/orders/o1',
      false,
      ['popToTop org-key', 'dismissTo /org/orders/o1 anchored'],
    ],
    [
      'a tab opened before',
      feedOver(tabs(nest('orders', 'index'))),
      '/org/orders/o1',
      false,
      ['dismissTo /org/orders/o1'],
    ],
    [
      'a page of a covered group',
      feedOver(tabs('index'), 'create'),
      '/org/points',
      false,
      ['dismissTo /org/points'],
    ],
  ])('%s', (_, state, path, replace, steps) => {
    expect(planGo(state, path, replace).map(spell)).toEqual(steps);
  });
});

describe('planBack', () => {
  test.each([
    [
      'the home tab leaves for the fallback',
      home,
      true,
      '/user',
      { kind: 'go', path: '/user', replace: true },
    ],
    [
      'another tab leads home',
      wallet,
      true,
      '/help',
      { kind: 'go', path: '/user', replace: false },
    ],
    ['a detail inside a tab pops', detail, true, undefined, { kind: 'pop' }],
    ['a pushed page pops', shop, true, undefined, { kind: 'pop' }],
    [
      'a dead end leads to the start',
      app('help'),
      false,
      undefined,
      { kind: 'go', path: '/', replace: true },
    ],
  ])('%s', (_, state, canGoBack, fallback, plan) => {
    expect(planBack(state, canGoBack, fallback)).toEqual(plan);
  });
});

describe('go before the router is ready', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    [2999, 1],
    [3000, 0],
  ])('ready after %i ms: navigates %i times', (readyAfter, times) => {
    let ready = false;
    const navigate = jest.fn();
    const { go } = createNav(
      { isReady: () => ready, getRootState: () => home, dispatch: jest.fn() },
      {
        navigate,
        dismissTo: jest.fn(),
        replace: jest.fn(),
        back: jest.fn(),
        canGoBack: () => false,
      },
    );

    go('/help');
    jest.advanceTimersByTime(readyAfter);
    ready = true;
    jest.runAllTimers();

    expect(navigate).toHaveBeenCalledTimes(times);
  });
});
