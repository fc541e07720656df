import { planBack, planGo, planSection, type NavStep } from './navigation-plan';
import { rootStack, type NavState } from './navigation-state';

export interface Nav {
  /** Opens a path, switching tabs and unwinding stacks as needed. Waits for the router at start-up. */
  go: (path: string, options?: { replace?: boolean }) => void;
  /** Goes back; where nothing lies beneath, replaces the screen with `fallback` ("/" by default). */
  back: (fallback?: string) => void;
  canGoBack: () => boolean;
  /** Opens a path of the stack in front from its first page, as a menu does. */
  openSection: (path: string) => void;
}

interface Container {
  isReady(): boolean;
  getRootState(): NavState | undefined;
  dispatch(
    action:
      | { type: 'POP_TO_TOP'; target: string }
      | { type: 'REPLACE'; target: string | undefined; payload: { name: string } },
  ): void;
}

interface Router {
  navigate(path: string, options: { withAnchor?: boolean }): void;
  dismissTo(path: string, options: { withAnchor?: boolean }): void;
  replace(path: string): void;
  back(): void;
  canGoBack(): boolean;
}

const READY_RETRY_MS = 50;
const READY_RETRIES = 60;

/** Puts a section, begun anew, in the place of the one in front. */
export function enterSection(container: Container, name: string) {
  const target = rootStack(container.getRootState())?.key;
  container.dispatch({ type: 'REPLACE', target, payload: { name } });
}

/** Carries the navigation plans out on a navigation container and its router. */
export function createNav(container: Container, router: Router): Nav {
  function perform(step: NavStep) {
    if (step.kind === 'popToTop') container.dispatch({ type: 'POP_TO_TOP', target: step.stackKey });
    else if (step.kind === 'enter') enterSection(container, step.section);
    else if (step.kind === 'replace') router.replace(step.path);
    else router[step.kind](step.path, step.anchor ? { withAnchor: true } : {});
  }

  function goWhenReady(path: string, replace: boolean, attempt = 0) {
    if (container.isReady()) planGo(container.getRootState(), path, replace).forEach(perform);
    else if (attempt < READY_RETRIES) {
      setTimeout(() => goWhenReady(path, replace, attempt + 1), READY_RETRY_MS);
    }
  }

  return {
    go: (path, options) => goWhenReady(path, options?.replace === true),
    back(fallback) {
      const state = container.isReady() ? container.getRootState() : undefined;
      const plan = planBack(state, router.canGoBack(), fallback);
      if (plan.kind === 'pop') router.back();
      else goWhenReady(plan.path, plan.replace);
    },
    canGoBack: () => router.canGoBack(),
    openSection: (path) => planSection(container.getRootState(), path).forEach(perform),
  };
}
