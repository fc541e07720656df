import { useSyncExternalStore } from 'react';

import { useLiveDoc } from '@/core/backend/live';
import { sessionStore } from '@/core/session/session';

import { userProfileRecord } from './account';

const { subscribe, getState } = sessionStore;

/** The admitted user and the claims of their token. Screens are rendered once `loading` has ended. */
export function useAuth() {
  const session = useSyncExternalStore(subscribe, getState);
  return { ...session, status: session.claims.status };
}

/**
 * The signed-in account's id. Unlike `useAuth`, it does not re-render when the token is refreshed.
 */
export function useUid(): string | undefined {
  return useSyncExternalStore(subscribe, () => getState().user?.uid);
}

/** The signed-in account's `users` document; null when signed out, loading or missing. */
export function useUserProfile(options?: { keepOnError: boolean }) {
  const { data: profile, ...status } = useLiveDoc(userProfileRecord, ['users', useUid()], options);
  return { profile, ...status };
}
