import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { closeCollectionSession } from '@/domain/school/calls';

/** Closes a session and toasts the outcome. `fallback` is in Mongolian. */
export function useCloseSession(sessionId: string, fallback: string, onDone?: () => void) {
  const t = useT();
  const toast = useToast();

  return useAction(
    async () => {
      await closeCollectionSession({ sessionId });
      toast.success(t('Ажил дууслаа'));
    },
    fallback,
    { hold: true, onDone, onError: toast.error },
  );
}
