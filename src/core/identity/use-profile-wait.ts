import { useEffect, useState } from 'react';

const PROFILE_WAIT_MS = 6000;

/**
 * True while the given account's profile is still worth waiting for. Pass none once it has loaded.
 */
export function useProfileWait(awaitedUid: string | undefined): boolean {
  const [givenUpOn, setGivenUpOn] = useState<string>();

  useEffect(() => {
    if (!awaitedUid) return;
    const timer = setTimeout(() => setGivenUpOn(awaitedUid), PROFILE_WAIT_MS);
    return () => {
      clearTimeout(timer);
      setGivenUpOn(undefined);
    };
  }, [awaitedUid]);

  return awaitedUid !== undefined && awaitedUid !== givenUpOn;
}
