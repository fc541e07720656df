import { useEffect, useEffectEvent, useState } from 'react';

import { consumeSessionExpired } from '@/core/session/session-clock';
import {
  getBiometricInfo,
  getRememberedEmail,
  getSavedAccountCard,
  hasSavedLogin,
  type SavedAccountCard,
} from '@/domain/credentials/saved-login';

/** What the device kept of earlier sign-ins. `card` is there while a quick sign-in is on offer. */
export function useDeviceMemory(onRememberedAddress: (address: string) => void) {
  const [card, setCard] = useState<SavedAccountCard | null>(null);
  const [sessionExpired, setSessionExpired] = useState(false);
  const fillAddress = useEffectEvent(onRememberedAddress);

  useEffect(() => {
    void Promise.all([
      getRememberedEmail(),
      getBiometricInfo(),
      hasSavedLogin(),
      getSavedAccountCard(),
    ]).then(([address, check, saved, savedCard]) => {
      if (address) fillAddress(address);
      if (saved && check.available) setCard(savedCard);
    });
    void consumeSessionExpired().then((expired) => expired && setSessionExpired(true));
  }, []);

  return { card, dismissCard: () => setCard(null), sessionExpired };
}
