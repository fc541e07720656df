import { UNCONFIRMED } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import { startCollectionSession } from '@/domain/school/calls';
import { checkStart, EMPTY_START } from '@/domain/school/session-start';

export type StartForm = ReturnType<typeof useStartForm>;

/** The form that starts a session, once the server has confirmed that none is open. */
export function useStartForm(sessionRead: ReadStatus) {
  const t = useT();
  const toast = useToast();
  const fields = useFields(EMPTY_START);

  const start = useAction(
    async () => {
      const check = checkStart(fields.values, { districtOptional: true });
      if ('problem' in check) throw new Error(check.problem);
      if (!sessionRead.confirmed) throw new Error(UNCONFIRMED);
      await startCollectionSession(check.request);
      toast.success(t('Ажил эхэллээ'));
    },
    'Алдаа гарлаа.',
    { onError: toast.error },
  );

  return { ...fields, start };
}
