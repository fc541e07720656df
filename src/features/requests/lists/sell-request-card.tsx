import { memo } from 'react';

import { useT } from '@/core/language/use-t';
import { USER_ACCENT } from '@/design-system/theme';
import { cancelPickupOrder } from '@/domain/orders/calls';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { ScheduledVehicleBlock } from '@/widgets/orders/scheduled-vehicle-block';

import { CancelButton } from './cancel-button';
import { AmountLine, RequestClaim, RequestCard } from './request-card';
import { askingValueMnt, sellTitle } from './sell-summary';

interface SellRequestCardProps {
  order: PickupOrder;
  matName: (materialId: string) => string;
}

/** One sell request, which can be withdrawn until it is being settled. */
export const SellRequestCard = memo(function SellRequestCard({
  order,
  matName,
}: SellRequestCardProps) {
  const t = useT();
  const { orderId, materials } = order;
  const message = hasOrderStatus(order, 'claimed')
    ? t('Цэг аль хэдийн хүлээн авсан байна. Цуцалбал тэдэнд мэдэгдэнэ.')
    : t('Хүсэлт жагсаалтаас хасагдана.');

  return (
    <RequestCard order={order} title={sellTitle(materials, matName) || t('Зарах хүсэлт')}>
      <AmountLine
        label={t('Тооцоолсон дүн')}
        amountMnt={askingValueMnt(materials)}
        accent={USER_ACCENT}
      />
      {order.assignedVehicleId ? (
        <ScheduledVehicleBlock order={order} accent={USER_ACCENT} />
      ) : null}
      <RequestClaim order={order} />
      <CancelButton
        offered={hasOrderStatus(order, 'open', 'claimed')}
        question={{ title: t('Хүсэлтээ цуцлах уу?'), message }}
        cancel={() => cancelPickupOrder({ orderId })}
      />
    </RequestCard>
  );
});
