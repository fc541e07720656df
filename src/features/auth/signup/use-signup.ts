import { useEffect, useRef, useState } from 'react';

import { syncAuthCookie } from '@/core/identity/claims-sync';
import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { abandonSignIn, admit, signIn } from '@/core/session/session';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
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
  const admitted = useUid() !== undefined;
  const emailCode = useEmailCode('signup');
  /** The login of an account that was made here and has yet to be signed in to. */
  const made = useRef('');
  const account = `${login.email} ${login.password}`;
  const [codeSentTo, setCodeSentTo] = useState<string | null>(null);

  // Whoever leaves the page before being admitted is signed out again.
  useEffect(() => () => void abandonSignIn(), []);

  const messageFor = (failure: unknown) => signupMessageFor(failure, takenMessage);

  async function sendCode(address: string) {
    await emailCode.request(address).catch((failure) => {
      throw new Error(messageFor(failure));
    });
    emailCode.setCode('');
    setCodeSentTo(address);
  }

  /** A login that is taken opens nothing, though the password may match: a class signs up with one. */
  async function createAccount() {
    try {
      if (made.current !== account) await create({ otpId: emailCode.otpId, code: emailCode.code });
      made.current = account;
      const user = await signIn(login.email, login.password);
      await syncAuthCookie(user);
      toast.success(t('Бүртгэл амжилттай үүслээ'));
      await admit(user, next);
    } catch (failure) {
      const message = messageFor(failure);
      await abandonSignIn();
      toast.error(t(message));
      throw new Error(message);
    }
  }

  async function submit() {
    // Also after going back to the form: its address is taken by now, and gets no other code.
    if (made.current === account) return createAccount();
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
    busy: action.busy || admitted,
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
