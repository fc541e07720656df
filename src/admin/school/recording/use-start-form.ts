import { useStaffAction } from '@/admin/kit';
import { NO_CONNECTION } from '@/core/backend/failure';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { startCollectionSession } from '@/domain/school/calls';
import { checkStart, EMPTY_START } from '@/domain/school/session-start';

export type StartForm = ReturnType<typeof useStartForm>;

/** The form that starts a session, once the server has confirmed that none is open. */
export function useStartForm(sessionRead: ReadStatus) {
  const t = useT();
  const fields = useFields(EMPTY_START);

  const start = useStaffAction(
    async () => {
      const check = checkStart(fields.values, { districtOptional: true });
      if ('problem' in check) throw new Error(check.problem);
      if (!sessionRead.confirmed) throw new Error(NO_CONNECTION);
      await startCollectionSession(check.request);
    },
    { done: t('Ажил эхэллээ'), failed: 'Алдаа гарлаа.' },
  );

  return { ...fields, start };
}
