import type { Nav } from './create-nav';

export interface ScreenNav extends Nav {
  /** Whether the screen is still the one that the user sees. Ask before opening a browser tab. */
  inFront: () => boolean;
}

/**
 * Binds navigation to one screen, so that a late response cannot pull the user out of another.
 * While the screen is not in front it opens nothing. If it has finished (it goes back, or replaces
 * itself), it leaves at `resume`, when the user returns to it.
 */
export function bindToScreen(nav: Nav, inFront: () => boolean) {
  let leaving: (() => void) | undefined;

  function leave(move: () => void) {
    if (inFront()) move();
    else leaving = move;
  }

  const screenNav: ScreenNav = {
    inFront,
    canGoBack: nav.canGoBack,
    back: (fallback) => leave(() => nav.back(fallback)),
    go(path, options) {
      if (options?.replace) leave(() => nav.go(path, options));
      else if (inFront()) nav.go(path, options);
    },
    openSection(path) {
      if (inFront()) nav.openSection(path);
    },
  };

  function resume() {
    const move = leaving;
    leaving = undefined;
    move?.();
  }

  return { screenNav, resume };
}
