import type { User } from 'firebase/auth';
import { useEffect, useState } from 'react';

import { useUid } from '@/core/identity/use-auth';
import { useNav } from '@/core/navigation/use-nav';
import { holdScreen } from '@/core/screen-hold';
import { abandonSignIn, admit } from '@/core/session/session';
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

import { admissionOf } from './admission';
import { credentialMessageFor, messageFor, SIGN_IN_FAILED } from './login-messages';
import { useBiometricOffer } from './use-biometric-offer';

/** An account whose password is right, on its way to `route`. */
interface AwaitingCode {
  user: User;
  address: string;
  route: string;
}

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
  const admitted = useUid() !== undefined;
  const offer = useBiometricOffer();
  const emailCode = useEmailCode('login');
  const [awaitingCode, setAwaitingCode] = useState<AwaitingCode | null>(null);

  // Whoever leaves the page before being admitted is signed out again.
  useEffect(() => () => void abandonSignIn(), []);

  async function proceed(account: SignedInAccount, address: string) {
    const { verdict, route } = admissionOf(account, await fetchLandingStats());
    if (verdict === 'enter') {
      await admit(account.user, route);
    } else if (verdict === 'turn-away') {
      await abandonSignIn();
      go(route, { replace: true });
    } else {
      await emailCode.request();
      setAwaitingCode({ user: account.user, address, route });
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
      // The screen must not be held meanwhile, or the user could not answer.
      if (!saved) await offer.make(login, account);
      await holdScreen(() => proceed(account, address.trim()));
    } catch (failure) {
      const message = await holdScreen(async () => {
        await abandonSignIn();
        await saved?.onFailure();
        return credentialMessageFor(failure, login.email);
      });
      throw new Error(message);
    }
  }

  async function submitCode({ user, route }: AwaitingCode) {
    const { otpId, code } = emailCode;
    requireFullCode(code);
    await verifyEmailOtp({ otpId, code });
    await admit(user, route);
  }

  const credentials = useAction(submitCredentials);
  const codeCheck = useAction(submitCode, SIGN_IN_FAILED, { hold: true });

  async function leaveCodeStep() {
    await abandonSignIn();
    setAwaitingCode(null);
    emailCode.setCode('');
    codeCheck.setError(null);
  }

  return {
    // Once admitted, the account is taken from this page by the root gate.
    busy: credentials.busy || codeCheck.busy || admitted,
    error: credentials.error,
    clearError: () => credentials.setError(null),
    offer: offer.pending,
    signIn: credentials.run,
    codeStep: awaitingCode && {
      submit: () => codeCheck.run(awaitingCode),
      props: {
        ...codeStepProps({ emailCode, action: codeCheck, messageFor }),
        email: awaitingCode.address,
        onBack: leaveCodeStep,
      },
    },
  };
}
