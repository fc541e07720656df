import { fmtMnt } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import type { NoteTone } from '@/design-system';
import type { PickupOrder } from '@/domain/orders/records';
import { isRefunded, isRefundPending } from '@/domain/orders/refund';
import { hasOrderStatus } from '@/domain/orders/status';

type NotedOrder = Pick<
  PickupOrder,
  'status' | 'feeMnt' | 'refundState' | 'refundDeclineReason' | 'issueReports'
>;

interface HaulNote {
  shown: boolean;
  tone: NoteTone;
  text: string;
}

/** What a haul's card has to tell about a reported problem and about the fee, in order. */
export function haulNotes(order: NotedOrder, t: Translate): HaulNote[] {
  const pending = isRefundPending(order);
  const refunded = isRefunded(order);
  const withFee = (text: string) => (order.feeMnt ? `${text}\n${fmtMnt(order.feeMnt)}` : text);

  const notes: HaulNote[] = [
    {
      shown: order.issueReports.length > 0,
      tone: 'amber',
      text: t(
        'Таны мэдэгдлийг цэг рүү илгээсэн. Удаан хариу ирэхгүй бол цэг рүүгээ шууд залгана уу.',
      ),
    },
    {
      shown: pending,
      tone: 'amber',
      text: withFee(
        t(
          'Ачилт хийгдээгүй тул үйлчилгээний төлбөрийг буцаан олгож байна. Ажлын 1–3 хоногт дансанд орно.',
        ),
      ),
    },
    { shown: refunded, tone: 'green', text: withFee(t('Үйлчилгээний төлбөрийг буцаан олгосон.')) },
    {
      shown: hasOrderStatus(order, 'cancelled_by_center'),
      tone: 'amber',
      text: t('Цэг энэ хүсэлтийг цуцалсан тул төлбөрийг буцаан олгоно.'),
    },
    {
      shown: Boolean(order.refundDeclineReason) && !pending && !refunded,
      tone: 'red',
      text: `${t('Буцаалтын хүсэлтийг хүлээж аваагүй:')} ${order.refundDeclineReason}`,
    },
  ];
  return notes.filter(({ shown }) => shown);
}
