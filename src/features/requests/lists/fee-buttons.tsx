import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useConfirm, useToast } from '@/design-system';
import type { Accent } from '@/design-system/theme';
import { requestHaulRefund } from '@/domain/orders/calls';
import { HAUL_SALE } from '@/domain/orders/haul-checkout';
import type { PickupOrder } from '@/domain/orders/records';
import { canRequestRefund } from '@/domain/orders/refund';
import { completeCheckout } from '@/domain/payments/checkout';

import { CardButton } from './request-card';

interface PayButtonProps {
  orderId: string;
  checkoutUrl: string;
  accent: Accent;
}

/** Reopens an unpaid haul's checkout page. A payment shows as the order's next status. */
export function PayButton({ orderId, checkoutUrl, accent }: PayButtonProps) {
  const t = useT();
  const toast = useToast();
  const payment = useAction(completeCheckout, 'Алдаа гарлаа.', { onError: toast.error });

  return (
    <CardButton
      label={t('Төлбөрөө хийх')}
      busyLabel={t('Нээж байна…')}
      busy={payment.busy}
      color={accent.fg}
      onPress={() => payment.run({ id: orderId, checkoutUrl }, HAUL_SALE)}
    />
  );
}

/** Asks for the fee back; shown only while the order allows that. */
export function RefundButton({ order }: { order: PickupOrder }) {
  const t = useT();
  const toast = useToast();
  const { confirm, element: dialog } = useConfirm();

  async function requestAndTell() {
    await requestHaulRefund({ orderId: order.orderId });
    toast.success(t('Буцаалтын хүсэлт илгээгдлээ'));
  }
  const refund = useAction(requestAndTell, 'Хүсэлт илгээхэд алдаа гарлаа.', {
    hold: true,
    onError: toast.error,
  });

  async function onRefundPress() {
    const sure = await confirm({
      title: t('Төлбөрөө буцаан авах уу?'),
      message: t(
        'Хүсэлтийг шалгана. Ачилт хийгдээгүй нь батлагдвал төлбөрийг ажлын 1–3 хоногт буцаана.',
      ),
      confirmLabel: t('Хүсэлт илгээх'),
    });
    if (sure) await refund.run();
  }

  return (
    <>
      {canRequestRefund(order) ? (
        <CardButton
          label={t('Төлбөрөө буцаан авах')}
          busyLabel={t('Илгээж байна…')}
          busy={refund.busy}
          onPress={onRefundPress}
        />
      ) : null}
      {dialog}
    </>
  );
}
