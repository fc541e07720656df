import { useAppNav } from '@/core/navigation/use-nav';

import { logOut } from './session';

/** The press of a log-out button: signs out, then returns to the start route. */
export function useLogOut(): () => Promise<void> {
  const { go } = useAppNav();
  return () => logOut().then(() => go('/', { replace: true }));
}
