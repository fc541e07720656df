import { router, useNavigationContainerRef } from 'expo-router';
import { useMemo } from 'react';

import { createNav, type Nav } from './create-nav';

/** The one way screens move through the app. The object is stable, so effects may depend on it. */
export function useNav(): Nav {
  const container = useNavigationContainerRef();
  return useMemo(() => createNav(container, router), [container]);
}
