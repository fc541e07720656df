import { auth } from '@/core/backend/firebase';
import { useUid } from '@/core/identity/use-auth';

/** A purchase outlives its screen, but not its buyer's session: ask this before acting on its end. */
export function useIsStillBuyer(): () => boolean {
  const uid = useUid();
  return () => auth.currentUser?.uid === uid;
}
