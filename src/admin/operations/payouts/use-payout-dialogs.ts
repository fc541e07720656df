/*
 * Sets up the two dialogs that end a payout: one records the transfer with an optional reference
 * and note, the other a failure with a reason. Both work on the same list and page error, so the
 * screen has one message for the two.
 */
import { usePageError, useReasonDialog, useRecordDialog } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';

import { adminMarkPayoutComplete, adminMarkPayoutFailed } from './calls';
import type { Payout } from './records';

/** The two ways in which a pending payout ends. Either closes when its report leaves the list. */
export function usePayoutDialogs(rows: readonly Payout[], read: ReadStatus) {
  const t = useT();
  const page = usePageError();
  const live = {
    list: { ...read, rows },
    idOf: ({ reportId }: Payout) => reportId,
    nameOf: ({ userName }: Payout) => userName,
    page,
  };

  const transfer = useRecordDialog({
    ...live,
    blank: { reference: '', note: '' },
    // Both texts are optional. One left blank is sent as undefined: '  ' is trimmed to '', which
    // `||` then replaces.
    act: ({ reportId }, { reference, note }) =>
      adminMarkPayoutComplete({
        reportId,
        bankTransactionRef: reference.trim() || undefined,
        note: note.trim() || undefined,
      }),
    done: t('Төлбөр шилжүүлсэн'),
    failed: 'Баталгаажуулахад алдаа гарлаа.',
  });

  const failure = useReasonDialog({
    ...live,
    required: 'Шалтгаан бичнэ үү.',
    act: ({ reportId }, reason) => adminMarkPayoutFailed({ reportId, reason }),
    done: t('Төлбөр цуцлагдлаа'),
    failed: 'Цуцлахад алдаа гарлаа.',
  });

  return { transfer, failure, error: page.message };
}
