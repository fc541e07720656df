import { useEffect, useState, type ReactNode } from 'react';

import { dropUnfinishedSignIn } from '@/core/session/unfinished-sign-in';

import { Splash } from './splash';

/** Holds the app back until a sign-in that an earlier run left unfinished has been signed out. */
export function StartUpCheck({ children }: { children: ReactNode }) {
  const [passed, setPassed] = useState(false);

  useEffect(() => {
    void dropUnfinishedSignIn().then(() => setPassed(true));
  }, []);

  return passed ? children : <Splash />;
}
