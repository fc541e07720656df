import { useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import { realEmail } from '@/domain/account/real-email';
import { resetPasswordWithOtp } from '@/domain/credentials/calls';
import { checkPassword } from '@/domain/credentials/password-rules';
import { useEmailCode } from '@/domain/credentials/use-email-code';
import { codeStepProps, requireFullCode } from '@/features/auth/code-step';

const RESET_FAILED = 'Алдаа гарлаа. Дахин оролдоно уу.';
const NOT_AN_ADDRESS =
  'Энд И-МЭЙЛ хаягаа бичнэ үү. Нэвтрэх нэрээр бүртгүүлсэн бол профайл дээрээ и-мэйлээ нэмж баталгаажуулсан байх шаардлагатай; нэмээгүй бол багш эсвэл манай ажилтанд хандана уу.';

const messageFor = (failure: unknown) => failureMessage(failure, RESET_FAILED);

/** Password recovery: first the address, then its code together with the new password. */
export function usePasswordReset() {
  const t = useT();
  const toast = useToast();
  const { back } = useNav();
  const { values, bind } = useFields({ address: '', newPassword: '', repeat: '' });
  const emailCode = useEmailCode('reset');
  const [codeSent, setCodeSent] = useState(false);
  const email = values.address.trim();

  async function sendCode() {
    if (!email) throw new Error('И-мэйл хаягаа оруулна уу.');
    if (!realEmail(email).includes('@')) throw new Error(NOT_AN_ADDRESS);
    await emailCode.request(email);
    emailCode.setCode('');
    setCodeSent(true);
  }

  async function setPassword() {
    const { otpId, code } = emailCode;
    const { newPassword, repeat } = values;
    requireFullCode(code);
    const { error } = checkPassword(newPassword);
    if (error) throw new Error(error);
    if (repeat !== newPassword) throw new Error('Хоёр нууц үг таарахгүй байна. Дахин шалгана уу.');

    await resetPasswordWithOtp({ email, otpId, code, newPassword });
    toast.success(t('Нууц үг шинэчлэгдлээ'));
    back('/login');
  }

  const action = useAction(codeSent ? setPassword : sendCode, RESET_FAILED, { hold: true });

  function backToAddress() {
    setCodeSent(false);
    action.setError(null);
  }

  return {
    bind,
    busy: action.busy,
    error: action.error,
    submit: action.run,
    codeStep: codeSent
      ? {
          ...codeStepProps({ emailCode, action, resendTo: email, messageFor }),
          email,
          onBack: backToAddress,
        }
      : null,
  };
}
