import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAppNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { BOOKING_SALE, placeBooking } from '@/domain/courses/place-booking';
import type { Course } from '@/domain/courses/records';
import { splitPayment, type PayMode } from '@/domain/payments/points';
import { usePurchase } from '@/domain/payments/use-purchase';
import { useLandingStats } from '@/domain/platform/queries';
import { usePointsBalance } from '@/domain/wallet/queries';

import { BOOKINGS_PATH } from '../links';

export type BookingFormState = ReturnType<typeof useBookingForm>;

/** How a course is to be paid for, and the booking itself, which outlives the screen. */
export function useBookingForm({ courseId, priceMnt }: Course) {
  const t = useT();
  const toast = useToast();
  const { go } = useAppNav();
  const balance = usePointsBalance() ?? 0;
  const { stats, ...settings } = useLandingStats();
  const [mode, setMode] = useState<PayMode>('money');
  const split = splitPayment(priceMnt, balance, mode, stats);

  const subject = `course/${courseId}`;
  const purchase = usePurchase({
    ...BOOKING_SALE,
    subject,
    notConfirmed:
      'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол хэдхэн минутын дараа бүртгэлээ шалгана уу.',
    onPaid() {
      toast.success(t('Амжилттай бүртгэгдлээ'));
      // Who no longer waits for the payment stays where they are.
      if (booking.busy) go(BOOKINGS_PATH);
    },
  });
  const booking = useAction(
    () => purchase.pay(mode, () => placeBooking(courseId, split.pointsToRedeem)),
    'Бүртгэхэд алдаа гарлаа.',
    { subject },
  );

  return { balance, mode, setMode, split, settings, booking };
}
