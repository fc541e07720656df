import type { Action } from '@/core/use-action';
import { CODE_LENGTH } from '@/domain/credentials/email-code';
import type { useEmailCode } from '@/domain/credentials/use-email-code';

interface CodeStepForm {
  emailCode: ReturnType<typeof useEmailCode>;
  action: Pick<Action<[]>, 'error' | 'setError'>;
  /** Where a new code goes; none for the signed-in account's own address. */
  resendTo?: string;
  messageFor: (failure: unknown) => string;
}

/** What `OtpStep` takes from a form: the typed code, the error and the resend link. */
export function codeStepProps({ emailCode, action, resendTo, messageFor }: CodeStepForm) {
  return {
    code: emailCode.code,
    onCodeChange: emailCode.setCode,
    resendIn: emailCode.resendIn,
    error: action.error,
    onResend: () =>
      emailCode.request(resendTo).then(
        () => action.setError(null),
        (failure) => action.setError(messageFor(failure)),
      ),
  };
}

/** Stops a form whose code is not typed in full. */
export function requireFullCode(code: string, message = '6 оронтой кодоо бүрэн оруулна уу.') {
  if (code.length < CODE_LENGTH) throw new Error(message);
}
