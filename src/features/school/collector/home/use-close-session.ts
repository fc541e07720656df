import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { closeCollectionSession } from '@/domain/school/calls';

export function useCloseSession(sessionId: string, onClosed: () => void) {
  const t = useT();
  const toast = useToast();

  return useAction(
    async () => {
      await closeCollectionSession({ sessionId });
      toast.success(t('Ажил дууслаа'));
      onClosed();
    },
    'Хаахад алдаа гарлаа.',
    { onError: toast.error },
  );
}
