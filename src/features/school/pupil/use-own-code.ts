import { useEffect, useState } from 'react';

import { useUid, useUserProfile } from '@/core/identity/use-auth';
import { readCache, writeCache } from '@/core/offline-cache';

/** The pupil's personal code. It never changes, and many pupils have no connection at school. */
export function useOwnCode() {
  const { profile, ...read } = useUserProfile();
  const known = profile?.childCode;
  const cacheName = `childCode.${useUid()}`;
  const [kept, setKept] = useState<string>();

  useEffect(() => {
    if (known) return writeCache(cacheName, known);
    void readCache(cacheName).then((code) => setKept(typeof code === 'string' ? code : undefined));
  }, [cacheName, known]);

  return { ...read, code: profile ? known : kept };
}
