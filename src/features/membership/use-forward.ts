import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { useAuth } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';

import { refreshToken } from './refresh-token';

/**
 * Replaces the screen with `path` once there is one, refreshing the token if the account has just
 * been `approved`. A covered screen waits, since the one above it decides where to go.
 */
export function useForward(path: string | undefined, approved: boolean): void {
  const { go } = useNav();
  const { user } = useAuth();
  const focused = useIsFocused();

  useEffect(() => {
    if (!path || !focused) return;
    let wanted = true;
    void refreshToken(approved ? user : null).then(() => wanted && go(path, { replace: true }));
    return () => {
      wanted = false;
    };
  }, [path, approved, focused, user, go]);
}
