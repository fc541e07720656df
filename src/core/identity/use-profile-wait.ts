import { useEffect, useState } from 'react';

const PROFILE_WAIT_MS = 6000;

/** True while the first answer about the account's profile is still worth waiting for. */
export function useProfileWait(uid: string | undefined, loading: boolean): boolean {
  const [settledFor, setSettledFor] = useState<string>();
  if (!loading && settledFor !== uid) setSettledFor(uid);
  const waiting = settledFor !== uid;

  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(setSettledFor, PROFILE_WAIT_MS, uid);
    return () => clearTimeout(timer);
  }, [waiting, uid]);

  return waiting;
}
