import { useEffect, useEffectEvent } from 'react';

import { onForeground } from '@/core/device/foreground';
import { HOUR_MS } from '@/core/format/calendar';
import { useT } from '@/core/language/use-t';

import { logOut } from './session';
import { markSessionExpired, sessionRemainingMs } from './session-clock';

/** Ends a sign-in once it is seven days old, looking at once, hourly and on every return. */
export function useSessionExpiry(uid: string | undefined, inform: (text: string) => void): void {
  const t = useT();
  const tellUser = useEffectEvent(() =>
    inform(t('Нэвтэрсэн 7 хоног дууссан тул дахин нэвтэрнэ үү.')),
  );

  useEffect(() => {
    if (!uid) return;
    let inForce = true;

    const check = async () => {
      if ((await sessionRemainingMs(uid)) > 0 || !inForce) return;
      await markSessionExpired();
      await logOut();
      // If the sign-out has already unmounted this check, the sign-in form shows the message.
      if (inForce) tellUser();
    };

    void check();
    const timer = setInterval(check, HOUR_MS);
    const stopListening = onForeground(check);
    return () => {
      inForce = false;
      clearInterval(timer);
      stopListening();
    };
  }, [uid]);
}
