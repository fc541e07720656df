import { useEffect, useRef, useState } from 'react';

import { syncAuthCookie } from '@/core/identity/claims-sync';
import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { abandonSignIn, admit, signIn } from '@/core/session/session';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import type { Credentials } from '@/domain/credentials/sign-in';
import { useEmailCode } from '@/domain/credentials/use-email-code';
import { codeStepProps, requireFullCode } from '@/features/auth/code-step';

import { signupMessageFor, type Application } from './application';

/** Takes an application through its e-mail code, creates the account and signs it in. */
export function useSignup({
  problem,
  codeAddress,
  login,
  create,
  takenMessage,
  next,
}: Application) {
  const t = useT();
  const toast = useToast();
  const { session } = useAuth();
  const emailCode = useEmailCode('signup');
  const [codeSentTo, setCodeSentTo] = useState<string | null>(null);
  // Once the account exists, creating it again could only fail: a retry just signs in.
  const created = useRef<Credentials>(undefined);

  useEffect(() => () => void abandonSignIn(), []);

  const isCreated = () =>
    created.current?.email === login.email && created.current.password === login.password;
  const messageFor = (failure: unknown) => signupMessageFor(failure, takenMessage);

  async function sendCode(address: string) {
    await emailCode.request(address).catch((failure) => {
      throw new Error(messageFor(failure));
    });
    emailCode.setCode('');
    setCodeSentTo(address);
  }

  async function createAccount() {
    try {
      if (!isCreated()) await create({ otpId: emailCode.otpId, code: emailCode.code });
      created.current = login;
      const user = await signIn(login.email, login.password);
      await syncAuthCookie(user);
      toast.success(t('Бүртгэл амжилттай үүслээ'));
      admit(user, next);
    } catch (failure) {
      const message = messageFor(failure);
      await abandonSignIn();
      toast.error(t(message));
      throw new Error(message);
    }
  }

  async function submit() {
    if (isCreated()) return createAccount();
    if (problem) throw new Error(problem);
    if (codeSentTo) requireFullCode(emailCode.code, '6 оронтой код оруулна уу.');
    else if (codeAddress) return sendCode(codeAddress);
    return createAccount();
  }

  const action = useAction(submit, undefined, { hold: true });

  function backToForm() {
    setCodeSentTo(null);
    action.setError(null);
  }

  return {
    busy: action.busy || session.stage === 'admitted',
    error: action.error,
    clearError: () => action.setError(null),
    submit: action.run,
    codeStep: codeSentTo
      ? {
          ...codeStepProps({ emailCode, action, resendTo: codeSentTo, messageFor }),
          email: codeSentTo,
          onBack: backToForm,
        }
      : null,
  };
}
