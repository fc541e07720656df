import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { roleAccent, TONES, type Accent } from './accents';
import { chromeRole } from './chrome-role';

/** The account type that colours the current screen, if any. */
export function useChromeRole() {
  const { claims } = useAuth();
  const { profile } = useUserProfile();
  return chromeRole(claims, profile?.type);
}

/** The pair of the given role, else of the signed-in account, else brand green. */
export function useRoleAccent(role?: string | null): Accent {
  const current = useChromeRole();
  const key = role ?? current;
  return key ? roleAccent(key) : TONES.brand;
}
