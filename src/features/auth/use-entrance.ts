import { useEffect, useState } from 'react';

import { useUid, useUserProfile } from '@/core/identity/use-auth';
import { useAppNav } from '@/core/navigation/use-nav';
import { beginAuthHandoff } from '@/core/session/auth-handoff';
import { signInMark } from '@/core/session/sign-in-mark';
import { dropUnfinishedSignIn } from '@/core/session/unfinished-sign-in';

/** Should the router refuse the route, the root gate takes over after this long. */
const NAVIGATION_GRACE_MS = 3000;

/**
 * The way into the app for an account that this page has signed in. Whoever has not entered by the
 * time the page closes is signed out again.
 */
export function useEntrance() {
  const { go } = useAppNav();
  const [destination, setDestination] = useState<string>();

  useEffect(() => () => void dropUnfinishedSignIn(), []);

  // Navigation is queued, so the gate waits until this page has gone: any sooner and it would race it.
  useEffect(() => {
    if (!destination) return;
    const release = beginAuthHandoff();
    void signInMark.remove();
    return release;
  }, [destination]);

  // The root stack offers an account's sections only once it knows the account.
  const uid = useUid();
  const { loading } = useUserProfile();
  const accountKnown = uid !== undefined && !loading;

  useEffect(() => {
    if (!destination || !accountKnown) return;
    go(destination, { replace: true });
    const timer = setTimeout(() => setDestination(undefined), NAVIGATION_GRACE_MS);
    return () => clearTimeout(timer);
  }, [destination, accountKnown, go]);

  return {
    /** Lets the account in, and replaces the page with one of its routes. */
    enter: (route: string) => setDestination(route),
    entering: destination !== undefined,
  };
}
