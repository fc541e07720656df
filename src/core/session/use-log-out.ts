import { useNav } from '@/core/navigation/use-nav';

import { logOut } from './log-out';

/** The press of a log-out button: signs out, then returns to the start route. */
export function useLogOut(): () => void {
  const { go } = useNav();
  return () => void logOut().then(() => go('/', { replace: true }));
}
