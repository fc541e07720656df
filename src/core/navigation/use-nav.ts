import { router, useNavigationContainerRef } from 'expo-router';
import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useMemo } from 'react';

import { createNav, type Nav } from './create-nav';
import { bindToScreen, type ScreenNav } from './screen-nav';

/** Moves the app whichever screen is in front. Only for a purchase's end. */
export function useAppNav(): Nav {
  const container = useNavigationContainerRef();
  return useMemo(() => createNav(container, router), [container]);
}

/**
 * The one way screens move through the app; it acts only while the caller's screen is in front.
 * The object is stable, so effects may depend on it.
 */
export function useNav(): ScreenNav {
  const nav = useAppNav();
  const screen = use(NavigationContext);
  const { screenNav, resume } = useMemo(
    () => bindToScreen(nav, () => screen?.isFocused() ?? true),
    [nav, screen],
  );
  useEffect(() => screen?.addListener('focus', resume), [screen, resume]);
  return screenNav;
}
