import { useState } from 'react';

import { useNav } from '@/core/navigation/use-nav';
import { holdScreen } from '@/core/screen-hold';
import { dropUnfinishedSignIn } from '@/core/session/unfinished-sign-in';
import { useAction } from '@/core/use-action';
import { verifyEmailOtp } from '@/domain/credentials/calls';
import { setRememberedEmail } from '@/domain/credentials/saved-login';
import {
  readSignedInAccount,
  signInByAnyAddress,
  type SignedInAccount,
} from '@/domain/credentials/sign-in';
import { useEmailCode } from '@/domain/credentials/use-email-code';
import { fetchLandingStats } from '@/domain/platform/queries';
import { loginAddressToEmail } from '@/domain/school/login-name';
import { codeStepProps, requireFullCode } from '@/features/auth/code-step';
import { useEntrance } from '@/features/auth/use-entrance';

import { admissionOf } from './admission';
import { credentialMessageFor, messageFor, SIGN_IN_FAILED } from './login-messages';
import { useBiometricOffer } from './use-biometric-offer';

interface SignInRequest {
  /** An e-mail address or a pupil's user name. */
  address: string;
  password: string;
  /** Given by a quick sign-in, whose credentials the device has kept. */
  saved?: { onFailure: () => Promise<void> };
}

/** Takes credentials through the identity service, the biometric offer and the e-mail code. */
export function useSignInFlow() {
  const { go } = useNav();
  const { enter, entering } = useEntrance();
  const offer = useBiometricOffer();
  const emailCode = useEmailCode('login');
  /** Set while an accepted password waits for its e-mail code. */
  const [awaitingCode, setAwaitingCode] = useState<{ address: string; route: string } | null>(null);

  async function proceed(account: SignedInAccount, address: string) {
    const { verdict, route } = admissionOf(account, await fetchLandingStats());
    if (verdict === 'enter') {
      enter(route);
    } else if (verdict === 'turn-away') {
      await dropUnfinishedSignIn();
      go(route, { replace: true });
    } else {
      await emailCode.request();
      setAwaitingCode({ route, address });
    }
  }

  async function submitCredentials({ address, password, saved }: SignInRequest) {
    const login = { email: loginAddressToEmail(address), password };
    if (!login.email || !login.password) {
      throw new Error('И-мэйл хаяг эсвэл нэвтрэх нэр, нууц үгээ оруулна уу.');
    }

    try {
      const account = await holdScreen(async () => {
        const user = await signInByAnyAddress(login);
        void setRememberedEmail(login.email);
        return readSignedInAccount(user);
      });
      if (!saved) await offer.make(login, account);
      await holdScreen(() => proceed(account, address.trim()));
    } catch (failure) {
      const message = await holdScreen(async () => {
        await dropUnfinishedSignIn();
        await saved?.onFailure();
        return credentialMessageFor(failure, login.email);
      });
      throw new Error(message);
    }
  }

  async function submitCode(route: string) {
    const { otpId, code } = emailCode;
    requireFullCode(code);
    await verifyEmailOtp({ otpId, code });
    enter(route);
  }

  const credentials = useAction(submitCredentials);
  const codeCheck = useAction(submitCode, SIGN_IN_FAILED, { hold: true });

  async function leaveCodeStep() {
    await dropUnfinishedSignIn();
    setAwaitingCode(null);
    emailCode.setCode('');
    codeCheck.setError(null);
  }

  return {
    busy: credentials.busy || codeCheck.busy || entering,
    error: credentials.error,
    clearError: () => credentials.setError(null),
    offer: offer.pending,
    signIn: credentials.run,
    codeStep: awaitingCode && {
      submit: () => codeCheck.run(awaitingCode.route),
      props: {
        ...codeStepProps({ emailCode, action: codeCheck, messageFor }),
        email: awaitingCode.address,
        onBack: leaveCodeStep,
      },
    },
  };
}
