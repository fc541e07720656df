import { useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import type { LocalFile } from '@/core/device/local-file';
import { imageProblem, pickImage } from '@/core/device/pick-image';
import { useUserProfile } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { useAction, type ActionOptions } from '@/core/use-action';
import { useNoAnswerExit } from '@/design-system';
import { useMyAddressId } from '@/domain/addresses/queries';
import { meetsTermsVersion } from '@/domain/membership/agreement';
import { acceptTermsOfService } from '@/domain/membership/agreement-calls';
import type { OrderPlacement } from '@/domain/orders/calls';
import { usePickupTime } from '@/domain/orders/use-pickup-time';

import type { RequesterRole } from '../requester-role';
import { usePickupPlace } from './use-pickup-place';

const DAYS_OFFERED = 3;

interface RequestFormOptions<Goods> extends Pick<ActionOptions<void>, 'hold'> {
  role: RequesterRole;
  /** The list of the requests sent so far. */
  listPath: string;
  /** What is to be collected; null while that part of the form is not ready. */
  goods: Goods | null;
  /** Creates the request and leaves the form. */
  send: (goods: Goods, placement: OrderPlacement) => Promise<void>;
}

/** What the sell and haul forms have in common: place, time, terms, photo picking and sending. */
export function useRequestForm<Goods>({
  role,
  listPath,
  goods,
  send,
  hold,
}: RequestFormOptions<Goods>) {
  const { go } = useNav();
  const { profile: account } = useUserProfile();
  const addressId = useMyAddressId();
  const { location, setLocation } = usePickupPlace();
  const { windows, ...time } = usePickupTime(DAYS_OFFERED);
  const [tosChecked, setTosChecked] = useState(false);

  // An organisation's terms are its signed agreement.
  const tosAccepted = role === 'org' || meetsTermsVersion(account?.profile.tosAcceptedVersion);
  const complete = goods && location && windows.length > 0 && (tosAccepted || tosChecked);

  const sending = useAction(
    async () => {
      if (!complete) return;
      if (!tosAccepted) await acceptTermsOfService();
      await send(goods, {
        addressId,
        location: { latitude: location.lat, longitude: location.lng },
        preferredWindows: windows,
      });
    },
    'Хүсэлт үүсгэхэд алдаа гарлаа.',
    { hold, once: true, onError: useNoAnswerExit(() => go(listPath, { replace: true })) },
  );

  /** Hands an acceptable picture to `take`. A refusal or a failure becomes the form's error. */
  async function pickPhoto(take: (file: LocalFile) => Promise<void> | void) {
    try {
      const file = await pickImage();
      if (!file) return;
      const problem = imageProblem(file);
      sending.setError(problem);
      if (!problem) await take(file);
    } catch (failure) {
      sending.setError(failureMessage(failure, 'Зураг ачаалахад алдаа гарлаа.'));
    }
  }

  return {
    listPath,
    location,
    setLocation,
    ...time,
    tosAccepted,
    tosChecked,
    setTosChecked,
    pickPhoto,
    submitting: sending.busy,
    error: sending.error,
    canSubmit: Boolean(complete),
    submit: sending.run,
  };
}

export type RequestForm = ReturnType<typeof useRequestForm>;
