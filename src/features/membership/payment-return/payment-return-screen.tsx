import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { useUid, useUserProfile } from '@/core/identity/use-auth';
import { useProfileWait } from '@/core/identity/use-profile-wait';
import { useNav } from '@/core/navigation/use-nav';
import { useParam } from '@/core/navigation/use-param';

import { returnTarget } from './return-target';

const REFUSED_AFTER_MS = 1500;

/** Forwards a payer whom no screen is waiting for: in the join flow, or after the app was closed. */
export function PaymentReturnScreen() {
  const { go } = useNav();
  const focused = useIsFocused();
  const awaitingProfile = useProfileWait(useUid(), useUserProfile().loading);
  const linked = returnTarget(useParam('next'), useParam('status'));

  const [target, setTarget] = useState<string>();
  if (!target && !awaitingProfile) setTarget(linked);

  useEffect(() => {
    if (!target || !focused) return;
    go(target, { replace: true });
    // The router ignores a path that is closed to the account, which would leave this blank page.
    const timer = setTimeout(() => go('/', { replace: true }), REFUSED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [target, focused, go]);

  return null;
}
