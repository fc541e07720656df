import { router, useNavigationContainerRef, usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onBackKey } from '@/core/device/back-key';
import { enterSection } from '@/core/navigation/create-nav';

/** A page that a link started the app on has nothing beneath it: the back key leads home, not out. */
export function useBackKeyToHome(homeSection: string | null) {
  const container = useNavigationContainerRef();
  const path = usePathname();

  const leadHome = useEffectEvent(() => {
    if (!homeSection || path === `/${homeSection}` || router.canGoBack()) return false;
    // A switch of tabs would leave this page behind the home.
    enterSection(container, homeSection);
    return true;
  });

  useEffect(() => onBackKey(() => leadHome()), []);
}
