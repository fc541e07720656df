import type { User } from 'firebase/auth';
import { useEffect, useState } from 'react';

import { errorCode } from '@/core/backend/error-message';
import { NoAnswer } from '@/core/backend/failure';
import { MINUTE_MS } from '@/core/format/calendar';
import { syncAuthCookie } from '@/core/identity/claims-sync';
import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { abandonSignIn, admit, signIn } from '@/core/session/session';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { useEmailCode } from '@/domain/credentials/use-email-code';
import { codeStepProps, requireFullCode } from '@/features/auth/code-step';

import { signupMessageFor, type Application } from './application';

/** Time enough to press again after a lost answer. */
const NEW_FOR_MS = 10 * MINUTE_MS;

/** Whether an account was made only just now. The phone's clock, which anyone can set, has no say. */
function isNew({ metadata }: User): boolean {
  const { creationTime = '', lastSignInTime = '' } = metadata;
  return Date.parse(lastSignInTime) - Date.parse(creationTime) < NEW_FOR_MS;
}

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

  const signInToNew = () => signIn(login.email, login.password);

  /**
   * The account may exist after all, when the answer to this press or to an earlier one was lost. Then
   * it is new, and signed in to. Any other has to pass the code of the sign-in page.
   */
  async function signInAfter(failure: unknown) {
    const mayBeMade =
      failure instanceof NoAnswer || errorCode(failure) === 'functions/already-exists';
    const user = mayBeMade && (await signInToNew().catch(() => null));
    if (!user || !isNew(user)) throw failure;
    return user;
  }

  async function createAccount() {
    try {
      const proof = { otpId: emailCode.otpId, code: emailCode.code };
      const user = await create(proof).then(signInToNew, signInAfter);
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
