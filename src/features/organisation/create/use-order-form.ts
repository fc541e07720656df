import { useState } from 'react';

import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { useNoAnswerExit } from '@/design-system';
import { useProfileCompleteness } from '@/domain/account/use-profile-completeness';
import { createPickupOrder } from '@/domain/orders/calls';
import { usePickupTime } from '@/domain/orders/use-pickup-time';
import type { TimeOfDay } from '@/domain/orders/windows';

import { missingPartsNote } from './missing-parts';
import { useCenterChoice } from './use-center-choice';
import { useMaterialSelections } from './use-material-selections';
import { useOrderOrigin } from './use-order-origin';

const DAYS_OFFERED = 7;

/** What the ticket shows of an order that was placed. */
export interface PlacedOrder {
  orderId: string;
  materialCount: number;
  /** "YYYY-MM-DD" */
  date: string;
  slots: readonly TimeOfDay[];
  centerName: string | undefined;
}

/** The state of the pickup-order form, and its sending. */
export function useOrderForm(onPlaced: (order: PlacedOrder) => void) {
  const t = useT();
  const { go } = useNav();
  const { profile } = useUserProfile();
  const { complete } = useProfileCompleteness();
  const origin = useOrderOrigin();
  const materials = useMaterialSelections();
  const time = usePickupTime(DAYS_OFFERED);
  const center = useCenterChoice(origin.point, materials.selected);
  const [showErrors, setShowErrors] = useState(false);

  async function place() {
    const { orderId } = await createPickupOrder({
      addressId: origin.addressId,
      location: { latitude: origin.point.lat, longitude: origin.point.lng },
      materials: materials.lines,
      preferredWindows: time.windows,
      preferredCenterId: center.chosen?.centerId ?? null,
    });
    onPlaced({
      orderId,
      materialCount: materials.lines.length,
      date: time.date,
      slots: [...time.tods],
      centerName: center.chosen?.centerName,
    });
  }
  const { run, busy, error, setError } = useAction(place, 'Захиалга үүсгэхэд алдаа гарлаа.', {
    hold: true,
    once: true,
    onError: useNoAnswerExit(() => go('/org/orders', { replace: true })),
  });

  function submit() {
    const note = missingPartsNote(
      { materials: materials.lines, date: time.date, tods: time.tods },
      t,
    );
    if (note) {
      setShowErrors(true);
      setError(note);
    } else if (!origin.known) {
      setError('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
    } else if (profile && !complete) {
      setError('Профайлаа гүйцээнэ үү');
      go('/profile?complete=1');
    } else if (!origin.located) {
      setError('Байршил тодорхойгүй');
    } else {
      void run();
    }
  }

  function dropNotAccepted() {
    const matIds = center.notAccepted.map(({ matId }) => matId);
    materials.change(matIds, { on: false, variant: undefined });
  }

  return { origin, materials, time, center, dropNotAccepted, showErrors, busy, error, submit };
}
