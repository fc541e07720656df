import type { LocalFile } from '@/core/device/local-file';
import { holdScreen } from '@/core/screen-hold';
import { completeCheckout, type CheckoutResponse } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';

import { createHaulOrder, devSimulateBylHaul, type NewHaulOrder } from './calls';
import { uploadHaulPhoto } from './photos';

export type UnpaidHaul = CheckoutResponse & { orderId: string };

/** Creates a haul. The photos go first, so that a failed upload leaves no unpaid order behind. */
export async function placeHaulOrder(
  request: NewHaulOrder,
  photos: readonly LocalFile[],
): Promise<UnpaidHaul> {
  const photoUrls: string[] = [];
  for (const photo of photos) photoUrls.push(await uploadHaulPhoto(photo));

  return holdScreen(() =>
    createHaulOrder({
      ...request,
      description: request.description?.trim() || undefined,
      wastePhotoUrls: photoUrls.length > 0 ? photoUrls : undefined,
      returnUrl: paymentReturnLink(),
    }),
  );
}

/** Takes a haul's fee, and resolves to whether it has been paid. It can be repeated until then. */
export function payHaul(
  { orderId, ...response }: UnpaidHaul,
  inFront?: () => boolean,
): Promise<boolean> {
  const simulate = () => devSimulateBylHaul({ orderId });
  return completeCheckout({ kind: 'haul', id: orderId, response, simulate, inFront });
}
