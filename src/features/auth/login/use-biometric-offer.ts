import { useState } from 'react';

import { roleGroupOf } from '@/core/navigation/role-groups';
import { accountCard } from '@/domain/credentials/account-card';
import { getBiometricInfo, hasSavedLogin, saveLogin } from '@/domain/credentials/saved-login';
import type { Credentials, SignedInAccount } from '@/domain/credentials/sign-in';

export interface PendingOffer {
  /** The name of the device's biometric method, untranslated. */
  label: string;
  answer: (accepted: boolean) => void;
}

/** Offers to save the typed credentials for biometric sign-in. */
export function useBiometricOffer() {
  const [pending, setPending] = useState<PendingOffer | null>(null);

  /** Resolves once the user has chosen, or at once when there is nothing to offer. */
  async function make({ email, password }: Credentials, { type, profile }: SignedInAccount) {
    const [{ available, label }, saved] = await Promise.all([getBiometricInfo(), hasSavedLogin()]);
    if (!available || saved) return;

    const accepted = await new Promise<boolean>((answer) => setPending({ label, answer }));
    setPending(null);
    if (!accepted) return;

    await saveLogin(email, password, accountCard(roleGroupOf(type), profile));
  }

  return { pending, make };
}
