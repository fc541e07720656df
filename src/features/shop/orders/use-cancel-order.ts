import { useCallback } from 'react';

import { groupDigits } from '@/core/format/numbers';
import { decliningWord } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useConfirm, useToast } from '@/design-system';
import { cancelProductOrder } from '@/domain/shop/calls';
import type { ProductOrder } from '@/domain/shop/records';

/** Cancels unpaid orders after asking, one at a time. Render `dialog` anywhere in the screen. */
export function useCancelOrder() {
  const t = useT();
  const toast = useToast();
  const { confirm, element } = useConfirm();

  const { run, pending } = useAction(
    async (orderId: string) => {
      await cancelProductOrder({ orderId });
      toast.success(t('Захиалга цуцлагдлаа'));
    },
    'Цуцлахад алдаа гарлаа.',
    { onError: toast.error },
  );

  const requestCancel = useCallback(
    async ({ orderId, pointsRedeemed }: ProductOrder) => {
      const confirmed = await confirm({
        title: t('Захиалга цуцлах уу?'),
        message:
          pointsRedeemed > 0
            ? `${t('Цуцалснаар таны')} ${groupDigits(pointsRedeemed)} ${t('оноог буцаан олгоно.')}`
            : t('Энэ захиалгыг цуцлах уу?'),
        tone: 'danger',
        confirmLabel: t('Захиалга цуцлах'),
        cancelLabel: decliningWord(t),
      });
      if (confirmed) await run(orderId);
    },
    [confirm, run, t],
  );

  return { cancellingId: pending?.[0], requestCancel, dialog: element };
}
