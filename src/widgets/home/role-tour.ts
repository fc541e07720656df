import { useEffect } from 'react';

import { storage } from '@/core/device/storage';
import { useUserProfile } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { useTour } from '@/widgets/tour/use-tour';

/** Lets the home finish laying itself out before its parts are measured. */
const START_DELAY_MS = 900;

/** A tour is offered once in a run of the app, even to someone who wants to see it again. */
const offered = new Set<string>();

/** Starts a home's guided tour until the user has asked, on this device, not to see it again. */
export function RoleTour({ role }: { role: 'user' | 'org' | 'ctr' }) {
  const { start, stop } = useTour();
  const { inFront } = useNav();
  // Until then, the home may still lie under the splash.
  const profileLoading = useUserProfile().loading;

  useEffect(() => {
    const key = `velm:tour:${role}:v1`;
    let mounted = true;
    let timer: ReturnType<typeof setTimeout> | undefined;

    function remember(neverAgain: boolean) {
      if (neverAgain) storage.set(key, '1').catch(() => {});
    }

    function offer(seen: string | null) {
      if (!mounted || seen !== null) return;
      offered.add(role);
      timer = setTimeout(() => inFront() && start(remember), START_DELAY_MS);
    }

    if (!profileLoading && !offered.has(role)) storage.get(key).then(offer, () => {});

    return () => {
      mounted = false;
      clearTimeout(timer);
      stop();
    };
  }, [role, profileLoading, start, stop, inFront]);

  return null;
}
