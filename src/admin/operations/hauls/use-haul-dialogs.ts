import { usePageError, useReasonDialog } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import type { PickupOrder } from '@/domain/orders/records';

import { adminDeclineHaulRefund, adminRefundHaulOrder } from './calls';
import { offersDecline, offersRefund } from './haul-rules';
import type { HaulList } from './queries';

/** The two decisions on a haul's fee. Either closes once its order no longer offers it. */
export function useHaulDialogs(list: HaulList) {
  const t = useT();
  const page = usePageError();
  const live = {
    list,
    // Once a colleague has decided on the request, there is nothing left to answer.
    idOf: ({ orderId, refundState }: PickupOrder) => `${orderId}/${refundState}`,
    nameOf: ({ requesterName }: PickupOrder) => requesterName,
    page,
  };

  const refund = useReasonDialog({
    ...live,
    offers: offersRefund,
    act: ({ orderId }, note) => adminRefundHaulOrder({ orderId, note: note || undefined }),
    done: t('Төлбөр буцаалаа'),
    failed: 'Буцаахад алдаа гарлаа.',
  });

  const decline = useReasonDialog({
    ...live,
    offers: offersDecline,
    required: 'Татгалзсан шалтгаанаа бичнэ үү.',
    act: ({ orderId }, reason) => adminDeclineHaulRefund({ orderId, reason }),
    done: 'Буцаалтаас татгалзлаа',
    failed: 'Татгалзахад алдаа гарлаа.',
  });

  return { refund, decline, error: page.message };
}
