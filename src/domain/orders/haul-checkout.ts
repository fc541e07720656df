import type { LocalFile } from '@/core/device/local-file';
import { completeCheckout, type CheckoutAnswer } from '@/domain/payments/checkout';
import { paymentReturnLink } from '@/domain/payments/return-link';

import { createHaulOrder, devSimulateBylHaul, type NewHaulOrder } from './calls';
import { uploadHaulPhoto } from './photos';

function payHaul(orderId: string, answer: CheckoutAnswer): Promise<boolean> {
  return completeCheckout({
    kind: 'haul',
    id: orderId,
    answer,
    simulate: () => devSimulateBylHaul({ orderId }),
  });
}

/**
 * Uploads the photos, creates the haul and takes its fee. The photos go first, so that a failed
 * upload leaves no unpaid order behind. A payment that is not confirmed is no failure: `paid` is false.
 */
export async function placeHaulOrder(request: NewHaulOrder, photos: readonly LocalFile[]) {
  const photoUrls: string[] = [];
  for (const photo of photos) photoUrls.push(await uploadHaulPhoto(photo));

  const answer = await createHaulOrder({
    ...request,
    description: request.description?.trim() || undefined,
    wastePhotoUrls: photoUrls.length > 0 ? photoUrls : undefined,
    returnUrl: paymentReturnLink(),
  });
  const { orderId, feeMnt, mock = false } = answer;
  return { orderId, feeMnt, mock, paid: await payHaul(orderId, answer) };
}

/** Reopens an unpaid haul's checkout page, and resolves to whether the fee has been paid. */
export const resumeHaulPayment = (orderId: string, checkoutUrl: string) =>
  payHaul(orderId, { checkoutUrl });
