import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAppNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { placeBooking } from '@/domain/courses/place-booking';
import type { Course } from '@/domain/courses/records';
import { splitPayment, type PayMode } from '@/domain/payments/points';
import { useIsStillBuyer } from '@/domain/payments/use-is-still-buyer';
import { useLandingStats } from '@/domain/platform/queries';
import { usePointsBalance } from '@/domain/wallet/queries';

import { BOOKINGS_PATH } from '../links';

const NOT_CONFIRMED =
  'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол хэдхэн минутын дараа бүртгэлээ шалгана уу.';

export type BookingFormState = ReturnType<typeof useBookingForm>;

/** How a course is to be paid for, and the booking itself, which outlives the screen. */
export function useBookingForm({ courseId, priceMnt }: Course) {
  const t = useT();
  const toast = useToast();
  const { go } = useAppNav();
  const isStillBuyer = useIsStillBuyer();
  const balance = usePointsBalance() ?? 0;
  const { stats, ...settings } = useLandingStats();
  const [mode, setMode] = useState<PayMode>('money');
  const split = splitPayment(priceMnt, balance, mode, stats);

  const booking = useAction(
    async () => {
      const { paid, checkoutUrl } = await placeBooking(courseId, split.pointsToRedeem);
      if (!isStillBuyer()) return;
      if (paid) {
        toast.success(t('Амжилттай бүртгэгдлээ'));
        go(BOOKINGS_PATH);
      } else if (checkoutUrl) {
        throw new Error(NOT_CONFIRMED);
      }
    },
    'Бүртгэхэд алдаа гарлаа.',
    { subject: `course/${courseId}` },
  );

  return { balance, mode, setMode, split, settings, booking };
}
