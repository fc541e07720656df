import { useT } from '@/core/language/use-t';
import { IconX } from '@/design-system';

import { ConfirmModal, type ConfirmModalProps } from '../dialogs/confirm-modal';

interface DeleteDialogProps extends Pick<
  ConfirmModalProps,
  'open' | 'busy' | 'error' | 'onClose' | 'onConfirm' | 'title'
> {
  /** What is deleted; the body begins with it, in bold. */
  name?: string;
  /** The rest of that sentence, or all of it without a `name`. */
  consequence: string;
}

export function DeleteDialog({ name, consequence, ...modal }: DeleteDialogProps) {
  const t = useT();

  return (
    <ConfirmModal
      {...modal}
      icon={IconX}
      body={name ? `**${name}** ${consequence}` : consequence}
      confirmTone="red"
      confirmLabel={t('Устгах')}
      busyLabel={t('Устгаж байна…')}
    />
  );
}
