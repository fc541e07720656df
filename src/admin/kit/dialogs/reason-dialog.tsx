import { AdminInput } from '../controls/fields';
import { ConfirmModal, type ConfirmModalProps } from './confirm-modal';
import { useRecordDialog, type RecordDialog, type RecordDialogOptions } from './use-record-dialog';

const BLANK = { reason: '' };

export type ReasonDialogState<Row> = RecordDialog<Row, typeof BLANK>;

interface ReasonOptions<Row> extends Omit<
  RecordDialogOptions<Row, typeof BLANK>,
  'blank' | 'valuesOf' | 'check' | 'act'
> {
  /** The message for a blank reason, in Mongolian. Without one, the text is optional. */
  required?: string;
  /** Receives the trimmed text. */
  act: (row: Row, reason: string) => Promise<unknown>;
}

/** A `useRecordDialog` whose one field is a reason or a note. */
export function useReasonDialog<Row>({
  required,
  act,
  ...options
}: ReasonOptions<Row>): ReasonDialogState<Row> {
  return useRecordDialog({
    ...options,
    blank: BLANK,
    check: ({ reason }) => (reason.trim() ? null : required),
    act: (row, { reason }) => act(row, reason.trim()),
  });
}

interface ReasonDialogProps<Row> extends Pick<
  ConfirmModalProps,
  'title' | 'confirmLabel' | 'busyLabel' | 'confirmTone' | 'cancels' | 'icon'
> {
  dialog: ReasonDialogState<Row>;
  body?: (row: Row) => ConfirmModalProps['body'];
  placeholder: string;
}

/** The confirmation of a `useReasonDialog`; red unless told otherwise. */
export function ReasonDialog<Row>({ dialog, body, placeholder, ...texts }: ReasonDialogProps<Row>) {
  return (
    <ConfirmModal
      confirmTone="red"
      {...texts}
      {...dialog.modal}
      body={dialog.row === undefined ? null : body?.(dialog.row)}
    >
      <AdminInput multiline placeholder={placeholder} {...dialog.bind('reason')} />
    </ConfirmModal>
  );
}
