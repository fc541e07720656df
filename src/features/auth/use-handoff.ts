import { useCallback, useEffect, useRef, useState } from 'react';

import { useUid, useUserProfile } from '@/core/identity/use-auth';
import { useAppNav } from '@/core/navigation/use-nav';
import { beginAuthHandoff } from '@/core/session/auth-handoff';

/** Should the router refuse the route, the root gate takes over after this long. */
const NAVIGATION_GRACE_MS = 3000;

/** Pauses the root gate's redirects, from signing an account in until its next page has opened. */
export function useHandoff() {
  const { go } = useAppNav();
  const held = useRef<() => void>(undefined);
  const [destination, setDestination] = useState<string>();

  const release = useCallback(() => {
    held.current?.();
    held.current = undefined;
  }, []);

  // Navigation is queued, so the hold ends with the page: any sooner and the gate would race it.
  useEffect(() => release, [release]);

  // The root stack offers an account's sections only once it knows the account.
  const uid = useUid();
  const { loading } = useUserProfile();
  const accountKnown = uid !== undefined && !loading;

  useEffect(() => {
    if (!destination || !accountKnown) return;
    go(destination, { replace: true });
    const timer = setTimeout(release, NAVIGATION_GRACE_MS);
    return () => clearTimeout(timer);
  }, [destination, accountKnown, go, release]);

  return {
    hold() {
      held.current ??= beginAuthHandoff();
    },
    release,
    /** Replaces the page with a route of the signed-in account. */
    leaveFor: (route: string) => setDestination(route),
    leaving: destination !== undefined,
  };
}
