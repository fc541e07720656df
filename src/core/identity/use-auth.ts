import { useSyncExternalStore } from 'react';

import { useLiveDoc } from '@/core/backend/live';
import { onAdmittedUser } from '@/core/session/admitted-user';

import { userProfileRecord } from './account';
import { createAuthStore } from './auth-store';

const store = createAuthStore(onAdmittedUser);

/** The signed-in user and the claims of their token; `loading` until identity has settled. */
export function useAuth() {
  const state = useSyncExternalStore(store.subscribe, store.getState);
  return { ...state, status: state.claims.status };
}

/**
 * The signed-in account's id. Unlike `useAuth`, it does not re-render when the token is refreshed.
 */
export function useUid(): string | undefined {
  return useSyncExternalStore(store.subscribe, () => store.getState().user?.uid);
}

/** The signed-in account's `users` document; null when signed out, loading or missing. */
export function useUserProfile(options?: { keepOnError: boolean }) {
  const { data: profile, ...status } = useLiveDoc(userProfileRecord, ['users', useUid()], options);
  return { profile, ...status };
}
