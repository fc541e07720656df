import { useEffect, useRef, useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { useNav } from '@/core/navigation/use-nav';
import { startSignIn, type UnfinishedSignIn } from '@/core/session/unfinished-sign-in';
import { useAction } from '@/core/use-action';
import { verifyEmailOtp } from '@/domain/credentials/calls';
import { setRememberedEmail } from '@/domain/credentials/saved-login';
import {
  readSignedInAccount,
  signInByAnyAddress,
  type Credentials,
} from '@/domain/credentials/sign-in';
import { useEmailCode } from '@/domain/credentials/use-email-code';
import { fetchLandingStats } from '@/domain/platform/queries';
import { loginAddressToEmail } from '@/domain/school/login-name';
import { codeStepProps, requireFullCode } from '@/features/auth/code-step';
import { useHandoff } from '@/features/auth/use-handoff';

import { admissionOf } from './admission';
import { credentialMessageFor, messageFor } from './login-messages';
import { useBiometricOffer } from './use-biometric-offer';

interface SignInRequest {
  /** An e-mail address or a pupil's user name. */
  address: string;
  password: string;
  /** Given by a quick sign-in, whose credentials the device has kept. */
  saved?: { onFailure: () => Promise<void> };
}

/** A sign-in whose password was accepted, waiting for its e-mail code. */
interface AwaitingCode {
  attempt: UnfinishedSignIn;
  address: string;
  route: string;
}

/** Takes credentials through the identity service, the biometric offer and the e-mail code. */
export function useSignInFlow() {
  const { go } = useNav();
  const handoff = useHandoff();
  const offer = useBiometricOffer();
  const emailCode = useEmailCode('login');
  const [awaitingCode, setAwaitingCode] = useState<AwaitingCode | null>(null);
  const action = useAction((step: () => Promise<void>) => step());

  const latestAttempt = useRef<UnfinishedSignIn>(undefined);
  const pageOpen = useRef(false);
  useEffect(() => {
    pageOpen.current = true;
    return () => {
      pageOpen.current = false;
      void latestAttempt.current?.abandon();
    };
  }, []);

  async function letThrough(attempt: UnfinishedSignIn, route: string) {
    if (attempt.hasEnded()) return;
    await attempt.admit();
    handoff.leaveFor(route);
  }

  async function giveUp(attempt: UnfinishedSignIn) {
    await attempt.abandon();
    handoff.release();
  }

  async function proceed(attempt: UnfinishedSignIn, login: Credentials, request: SignInRequest) {
    const user = await attempt.user;
    if (attempt.hasEnded()) return;
    void setRememberedEmail(login.email);

    const account = await readSignedInAccount(user);
    if (!request.saved) await offer.make(login, account);
    const { verdict, route } = admissionOf(account, await fetchLandingStats());
    if (attempt.hasEnded()) return;

    if (verdict === 'enter') {
      await letThrough(attempt, route);
    } else if (verdict === 'turn-away') {
      await giveUp(attempt);
      go(route, { replace: true });
    } else {
      await emailCode.request();
      setAwaitingCode({ attempt, route, address: request.address.trim() });
    }
  }

  async function submitCredentials(request: SignInRequest) {
    // The page may have closed while the biometric prompt was open.
    if (!pageOpen.current) return;
    const login = { email: loginAddressToEmail(request.address), password: request.password };
    if (!login.email || !login.password) {
      throw new Error('И-мэйл хаяг эсвэл нэвтрэх нэр, нууц үгээ оруулна уу.');
    }

    handoff.hold();
    const attempt = startSignIn(() => signInByAnyAddress(login));
    latestAttempt.current = attempt;
    try {
      await proceed(attempt, login, request);
    } catch (failure) {
      // The page has closed, and its sign-out is what made the step fail.
      if (attempt.hasEnded()) return;
      await giveUp(attempt);
      await request.saved?.onFailure();
      throw new Error(await credentialMessageFor(failure, login.email));
    }
  }

  async function submitCode({ attempt, route }: AwaitingCode) {
    const { otpId, code } = emailCode;
    requireFullCode(code);
    const check = verifyEmailOtp({ otpId, code }).catch((failure) => {
      throw new Error(failureMessage(failure, messageFor(failure)));
    });
    // Leaving the step ends the wait, and with it the busy state.
    await Promise.race([check, attempt.ended]);
    await letThrough(attempt, route);
  }

  async function leaveCodeStep({ attempt }: AwaitingCode) {
    if (attempt.hasEnded()) return;
    await giveUp(attempt);
    setAwaitingCode(null);
    emailCode.setCode('');
    action.setError(null);
  }

  /** A resend that settles after its step was left shows no error in the form. */
  const errorSlotOf = ({ attempt }: AwaitingCode) => ({
    error: action.error,
    setError(message: string | null) {
      if (!attempt.hasEnded()) action.setError(message);
    },
  });

  return {
    busy: action.busy || handoff.leaving,
    error: action.error,
    clearError: () => action.setError(null),
    offer: offer.pending,
    signIn: (request: SignInRequest) => action.run(() => submitCredentials(request)),
    codeStep: awaitingCode && {
      submit: () => action.run(() => submitCode(awaitingCode)),
      props: {
        ...codeStepProps({ emailCode, action: errorSlotOf(awaitingCode), messageFor }),
        email: awaitingCode.address,
        onBack: () => leaveCodeStep(awaitingCode),
      },
    },
  };
}
