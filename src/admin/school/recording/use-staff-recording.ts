import { useStaffAction } from '@/admin/kit';
import { NO_CONNECTION } from '@/core/backend/failure';
import type { ReadStatus } from '@/core/backend/live';
import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';
import { useChildItems } from '@/domain/school/queries';
import { useHandinDraft } from '@/domain/school/use-handin-draft';

import { usePupilPick } from '../use-pupil-pick';

export type StaffRecording = ReturnType<typeof useStaffRecording>;

/** The pupil and the quantities of a hand-in. A change of pupil keeps the quantities. */
export function useStaffRecording(sessionRead: ReadStatus) {
  const t = useT();
  const toast = useToast();
  const { items, ...itemsRead } = useChildItems(false, { keepOnError: true });
  const pick = usePupilPick();
  const draft = useHandinDraft(items, pick.pupil?.uid);

  const record = useStaffAction(
    async (sessionId: string) => {
      if (!sessionRead.confirmed || !itemsRead.confirmed) throw new Error(NO_CONNECTION);
      const { totalAmountMnt } = await draft.record(sessionId);
      toast.success(dotted(t('Бүртгэгдлээ'), fmtMntTight(totalAmountMnt)));
    },
    {
      failed: 'Бүртгэхэд алдаа гарлаа.',
      onDone() {
        pick.clear();
        draft.clear();
        pick.finder.setText('');
      },
    },
  );

  return { pick, draft, itemsRead, record };
}
