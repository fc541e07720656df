import { memo, useState } from 'react';

import { useT } from '@/core/language/use-t';
import { NoteBlock } from '@/design-system';
import type { Accent } from '@/design-system/theme';
import { cancelHaulOrder } from '@/domain/orders/calls';
import { formatWasteAmount, wasteCategoryOf } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { ScheduledVehicleBlock } from '@/widgets/orders/scheduled-vehicle-block';

import { CancelButton } from './cancel-button';
import { PayButton, RefundButton } from './fee-buttons';
import { haulNotes } from './haul-notes';
import { IssueSheet } from './issue-sheet';
import { AmountLine, RequestClaim, RequestCard } from './request-card';

interface HaulRequestCardProps {
  order: PickupOrder;
  accent: Accent;
}

/** One haul, with the actions that its status allows. */
export const HaulRequestCard = memo(function HaulRequestCard({
  order,
  accent,
}: HaulRequestCardProps) {
  const t = useT();
  const [reporting, setReporting] = useState(false);
  const { orderId, haulCheckoutUrl, feeMnt = 0 } = order;
  const unpaid = hasOrderStatus(order, 'pending_payment');

  return (
    <RequestCard order={order} title={`${t(wasteCategoryOf(order))} · ${formatWasteAmount(order)}`}>
      <AmountLine label={t('Үйлчилгээний төлбөр')} amountMnt={feeMnt} accent={accent} />
      <RequestClaim order={order} />
      {order.assignedVehicleId ? (
        <ScheduledVehicleBlock
          order={order}
          accent={accent}
          onReportIssue={() => setReporting(true)}
        />
      ) : null}
      {haulNotes(order, t).map(({ tone, text }) => (
        <NoteBlock key={text} tone={tone}>
          {text}
        </NoteBlock>
      ))}
      {unpaid && haulCheckoutUrl ? (
        <PayButton orderId={orderId} checkoutUrl={haulCheckoutUrl} accent={accent} />
      ) : null}
      <CancelButton
        offered={unpaid}
        question={{
          title: t('Хүсэлт цуцлах уу?'),
          message: t('Төлбөр хараахан төлөгдөөгүй тул төлбөргүй цуцлагдана.'),
        }}
        cancel={() => cancelHaulOrder({ orderId })}
      />
      <RefundButton order={order} />
      {reporting ? (
        <IssueSheet orderId={orderId} accent={accent} onClose={() => setReporting(false)} />
      ) : null}
    </RequestCard>
  );
});
