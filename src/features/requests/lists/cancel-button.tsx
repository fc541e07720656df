import { useT } from '@/core/language/use-t';
import { useFinalAction } from '@/core/use-final-action';
import { useConfirm, useToast, type ConfirmOptions } from '@/design-system';

import { CardButton } from './request-card';

interface CancelButtonProps {
  /** A question already asked stays open when this turns false: the server has the last word. */
  offered: boolean;
  question: Pick<ConfirmOptions, 'title' | 'message'>;
  cancel: () => Promise<unknown>;
}

/** Cancels a request after asking, and stays busy until the new status takes it off the card. */
export function CancelButton({ offered, question, cancel }: CancelButtonProps) {
  const t = useT();
  const toast = useToast();
  const { confirm, element: dialog } = useConfirm();

  async function cancelAndTell() {
    await cancel();
    toast.success(t('Хүсэлт цуцлагдлаа'));
  }
  const cancellation = useFinalAction(cancelAndTell, 'Цуцлахад алдаа гарлаа.', {
    onError: toast.error,
  });

  async function onCancelPress() {
    const sure = await confirm({ ...question, tone: 'danger', confirmLabel: t('Цуцлах') });
    if (sure) await cancellation.run();
  }

  return (
    <>
      {offered ? (
        <CardButton
          label={t('Цуцлах')}
          busyLabel={t('Цуцалж байна…')}
          busy={cancellation.busy}
          onPress={onCancelPress}
        />
      ) : null}
      {dialog}
    </>
  );
}
