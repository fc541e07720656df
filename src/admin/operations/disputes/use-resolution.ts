import { useState } from 'react';

import { useRecordDialog, type PageError } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';

import { adminResolveDispute, type DisputeOutcome } from './calls';
import { isDecided, toDecision, type DisputeCase, type Ruling } from './decision';

const NO_CHOICE: Omit<Ruling, 'note'> = { outcome: 'void', strike: 'none' };

/** The note, the chosen outcome and the dialog that sends them. `read` covers the whole case. */
export function useResolution(disputeCase: DisputeCase, read: ReadStatus, page: PageError) {
  const t = useT();
  const { back } = useNav();
  const [note, setNote] = useState('');
  const { dispute, settlement } = disputeCase;

  const dialog = useRecordDialog({
    list: { ...read, rows: [dispute] },
    idOf: ({ disputeId }) => disputeId,
    offers: (live) => !isDecided(live) && settlement !== null,
    blank: NO_CHOICE,
    async act(_, choice) {
      await adminResolveDispute(toDecision(disputeCase, { ...choice, note }));
      back('/admin/disputes');
    },
    done: t('Маргаан шийдвэрлэгдлээ'),
    failed: 'Шийдвэрлэхэд алдаа гарлаа.',
    page,
  });

  function choose(outcome: DisputeOutcome) {
    if (!note.trim()) return page.show(t('Шийдвэрийн тэмдэглэл бичнэ үү.'));
    void dialog.open(dispute);
    dialog.set({ outcome });
  }

  const ready = read.confirmed && settlement !== null;
  return { ready, note, setNote, choose, dialog };
}

export type Resolution = ReturnType<typeof useResolution>;
