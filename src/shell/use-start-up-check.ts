import { useEffect, useState } from 'react';

import { dropUnfinishedSignIn } from '@/core/session/unfinished-sign-in';

/** True until a sign-in that an earlier run left unfinished has been signed out. */
export function useStartUpCheck(): boolean {
  const [checking, setChecking] = useState(true);

  useEffect(() => {
    void dropUnfinishedSignIn().then(() => setChecking(false));
  }, []);

  return checking;
}
