import { useEffect, useState } from 'react';

import type { UserProfile } from '@/core/identity/account';
import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { roleGroupOf } from '@/core/navigation/role-groups';
import { useToast } from '@/design-system';
import { accountCard } from '@/domain/credentials/account-card';
import { isWrongPassword, provePassword } from '@/domain/credentials/change-password';
import { TRY_AGAIN } from '@/domain/credentials/identity-messages';
import {
  clearSavedLogin,
  getBiometricInfo,
  getSavedAccountCard,
  hasSavedLogin,
  isSameAddress,
  saveLogin,
} from '@/domain/credentials/saved-login';

/** The device's one saved sign-in, which may be another account's. */
export function useQuickSignIn(account: UserProfile) {
  const t = useT();
  const toast = useToast();
  const { user } = useAuth();
  const [check, setCheck] = useState({ available: false, label: '' });
  const [on, setOn] = useState(false);
  const { email } = account;
  const card = accountCard(roleGroupOf(account.type), account);

  useEffect(() => {
    void getBiometricInfo().then(setCheck);
    void hasSavedLogin().then(setOn);
  }, []);

  /** Verifies the password and saves it; rejects with the message for the sheet. */
  async function enableBiometrics(password: string) {
    if (!user || !email) throw new Error(TRY_AGAIN);
    await provePassword(user, password).catch((failure: unknown) => {
      throw new Error(isWrongPassword(failure) ? 'Нууц үг буруу байна.' : TRY_AGAIN);
    });
    if (!(await saveLogin(email, password, card))) {
      // A save that failed half-way must not leave the password behind a switch that is off.
      await clearSavedLogin();
      throw new Error(TRY_AGAIN);
    }
    setOn(true);
    toast.success(t('Асаалаа'));
  }

  async function turnOff() {
    setOn(false);
    await clearSavedLogin();
    if (await hasSavedLogin()) {
      setOn(true);
      toast.error(t(TRY_AGAIN));
    } else {
      toast.success(t('Унтраалаа'));
    }
  }

  /** Keeps the saved sign-in working after a password change, if it is this account's. */
  async function renew(newPassword: string) {
    const saved = await getSavedAccountCard();
    if (on && email && saved && isSameAddress(saved.email, email)) {
      await saveLogin(email, newPassword, card);
    }
  }

  return { ...check, on, enableBiometrics, turnOff, renew };
}

export type QuickSignIn = ReturnType<typeof useQuickSignIn>;
