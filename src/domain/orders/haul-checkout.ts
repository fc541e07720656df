import type { LocalFile } from '@/core/device/local-file';
import { holdScreen } from '@/core/screen-hold';
import { isConfirmed, type Checkout, type Sale } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';

import { createHaulOrder, devSimulateBylHaul, type NewHaulOrder } from './calls';
import { uploadHaulPhoto } from './photos';

export const HAUL_SALE: Sale = {
  records: 'pickupOrders',
  isPaid: isConfirmed('haul'),
  simulate: ({ id }) => devSimulateBylHaul({ orderId: id }),
};

/**
 * Creates a haul. The photos go first, so that a failed upload leaves no unpaid order behind. They may
 * take long: a requester who is no longer `inFront` of the form by then has given it up.
 */
export async function placeHaulOrder(
  request: NewHaulOrder,
  photos: readonly LocalFile[],
  inFront: () => boolean,
): Promise<Checkout> {
  const photoUrls: string[] = [];
  for (const photo of photos) photoUrls.push(await uploadHaulPhoto(photo));
  if (!inFront()) throw new Error();

  const { orderId, ...checkout } = await holdScreen(() =>
    createHaulOrder({
      ...request,
      description: request.description?.trim() || undefined,
      wastePhotoUrls: photoUrls.length > 0 ? photoUrls : undefined,
      returnUrl: paymentReturnLink(),
    }),
  );
  return { ...checkout, id: orderId };
}
