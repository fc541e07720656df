/*
 * Lets staff replace the status of a settlement batch that is not completed yet. The hook ties the
 * listed rows to the server call and holds the chosen status; the component draws that state as a
 * confirmation with one chip per status. The screen has to pass the hook's result to the
 * component, since the two share nothing else.
 */
import { AdminField, ConfirmModal, OptionChips, useRecordDialog } from '@/admin/kit';
import type { SettlementBatch } from '@/admin/shared/batch-record';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { IconWallet } from '@/design-system';

import { BATCH_MARKS, isCompleted } from './batch-rules';
import { adminMarkSettlementBatch, type BatchMark } from './calls';

/**
 * The annotation keeps the status from widening to `string`, which the server call would not
 * accept.
 */
const FIRST_CHOICE: { status: BatchMark } = { status: 'completed' };

export function useBatchStatusDialog(rows: readonly SettlementBatch[], read: ReadStatus) {
  const t = useT();

  return useRecordDialog({
    list: { ...read, rows },
    idOf: ({ batchId }) => batchId,
    // Pending, partial, failed and unknown statuses pass; "completed" is final here.
    offers: (batch) => !isCompleted(batch),
    blank: FIRST_CHOICE,
    act: ({ batchId }, { status }) => adminMarkSettlementBatch({ id: batchId, status }),
    done: t('Төлөв шинэчлэгдлээ'),
    failed: 'Төлөв шинэчлэхэд алдаа гарлаа.',
  });
}

export function BatchStatusDialog({ dialog }: { dialog: ReturnType<typeof useBatchStatusDialog> }) {
  const t = useT();

  return (
    <ConfirmModal
      {...dialog.modal}
      icon={IconWallet}
      title={t('Багцын төлөв шинэчлэх')}
      body={`${dialog.row?.weekOf} ${t('долоо хоногийн багцын төлвийг шинэчилнэ.')}`}
      confirmLabel={t('Шинэчлэх')}
      busyLabel={t('Хадгалж байна…')}
    >
      <AdminField label={t('Шинэ төлөв')}>
        <OptionChips
          options={BATCH_MARKS}
          value={dialog.values.status}
          onChange={(status) => dialog.set({ status })}
        />
      </AdminField>
    </ConfirmModal>
  );
}
