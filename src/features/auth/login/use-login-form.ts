import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { clearSavedLogin, readLoginWithBiometrics } from '@/domain/credentials/saved-login';

import { useDeviceMemory } from './use-device-memory';
import { useSignInFlow } from './use-sign-in-flow';

/** The sign-in page's two ways in: the typed fields, and the account saved on the device. */
export function useLoginForm() {
  const t = useT();
  const [address, setAddress] = useState('');
  const [password, setPassword] = useState('');
  const { card, dismissCard, sessionExpired } = useDeviceMemory(setAddress);
  const { signIn, clearError, ...flow } = useSignInFlow();

  const quickSignIn = useAction(async () => {
    const saved = await readLoginWithBiometrics(t('Аппад нэвтрэх'));
    if (!saved) return;

    const onFailure = async () => {
      await clearSavedLogin();
      dismissCard();
      setAddress(saved.email);
    };
    await signIn({ address: saved.email, password: saved.password, saved: { onFailure } });
  });

  function chooseOtherAccount() {
    dismissCard();
    setAddress('');
    setPassword('');
    clearError();
  }

  return {
    ...flow,
    card,
    sessionExpired,
    addressField: { value: address, onChangeText: setAddress },
    passwordField: { value: password, onChangeText: setPassword },
    submit: flow.codeStep?.submit ?? (card ? quickSignIn.run : () => signIn({ address, password })),
    chooseOtherAccount,
  };
}
