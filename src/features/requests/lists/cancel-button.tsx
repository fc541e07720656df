import { decliningWord, isEn } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useConfirm, useToast, type ConfirmOptions } from '@/design-system';

import { CardButton } from './request-card';

interface CancelButtonProps {
  /** A confirmation that is already open stays open when this turns false: the server decides. */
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
  const cancellation = useAction(cancelAndTell, 'Цуцлахад алдаа гарлаа.', {
    hold: true,
    once: true,
    onError: toast.error,
  });

  async function onCancelPress() {
    const sure = await confirm({
      ...question,
      confirmLabel: t(isEn(t) ? 'Тийм, цуцлах' : 'Цуцлах'),
      cancelLabel: decliningWord(t),
      tone: 'danger',
    });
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
