import { router, useNavigationContainerRef, usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onBackKey } from '@/core/device/back-key';
import { rootStack } from '@/core/navigation/navigation-state';

/** A page that a link started the app on has nothing beneath it: the back key leads home, not out. */
export function useBackKeyToHome(homeSection: string | null) {
  const container = useNavigationContainerRef();
  const path = usePathname();

  const leadHome = useEffectEvent(() => {
    if (!homeSection || path === `/${homeSection}` || router.canGoBack()) return false;
    // The section is started anew: a switch of tabs would leave this page behind the home.
    const target = rootStack(container.getRootState())?.key;
    container.dispatch({ type: 'REPLACE', target, payload: { name: homeSection } });
    return true;
  });

  useEffect(() => onBackKey(() => leadHome()), []);
}
