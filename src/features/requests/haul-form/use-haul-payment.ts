import { useEffect, useState } from 'react';

import type { LocalFile } from '@/core/device/local-file';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';
import type { NewHaulOrder } from '@/domain/orders/calls';
import { payHaul, placeHaulOrder, type UnpaidHaul } from '@/domain/orders/haul-checkout';
import { useOrder } from '@/domain/orders/queries';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';

const NOT_CONFIRMED =
  'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол хэдхэн минутын дараа захиалгаа шалгана уу.';

/** An order that has not been read counts as unpaid: resuming its checkout cannot charge twice. */
function feeState(order: PickupOrder | null | undefined) {
  if (!order || hasOrderStatus(order, 'pending_payment')) return 'unpaid';
  if (hasOrderStatus(order, 'open', 'claimed', 'completed')) return 'paid';
  return 'void';
}

/**
 * Orders and pays the form's haul. An unconfirmed order is kept and followed, so that sending the same form
 * again resumes its checkout, and a payment made anywhere else still ends the form.
 */
export function useHaulPayment(onPaid: () => void) {
  const t = useT();
  const toast = useToast();
  const { inFront } = useNav();
  const [kept, setKept] = useState<{ haul: UnpaidHaul; sent: string }>();
  const fee = feeState(useOrder(kept?.haul.orderId).order);

  const end = useStable(() => {
    toast.success(t('Хог ачуулах хүсэлт үүслээ'));
    onPaid();
  });

  useEffect(() => {
    if (fee === 'paid') end();
  }, [fee, end]);

  return async (request: NewHaulOrder, photos: readonly LocalFile[]) => {
    const sent = JSON.stringify([request, photos.map(({ uri }) => uri)]);
    const resumed = kept?.sent === sent && fee !== 'void';
    let unpaid = kept;
    setKept(undefined);
    try {
      const haul = resumed ? kept.haul : await placeHaulOrder(request, photos);
      unpaid = { haul, sent };
      if (!(await payHaul(haul, inFront))) throw new Error(NOT_CONFIRMED);
    } catch (failure) {
      setKept(unpaid);
      throw failure;
    }
    end();
  };
}
