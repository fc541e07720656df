import { useEffect, useState } from 'react';

import { requestEmailOtp } from './calls';
import type { OtpPurpose } from './email-code';

const RESEND_WAIT_SECONDS = 60;

/** A form's e-mail code: the id of the last one sent, the digits typed, and the wait for a resend. */
export function useEmailCode(purpose: OtpPurpose) {
  const [otpId, setOtpId] = useState('');
  const [code, setCode] = useState('');
  const [resendIn, setResendIn] = useState(0);

  useEffect(() => {
    if (resendIn === 0) return;
    const timer = setTimeout(() => setResendIn(resendIn - 1), 1000);
    return () => clearTimeout(timer);
  }, [resendIn]);

  /** Has a code sent. When that fails it rejects, and the earlier code stays good. */
  async function request(email?: string) {
    const response = await requestEmailOtp({ purpose, email: email || undefined });
    setOtpId(response.otpId);
    setResendIn(RESEND_WAIT_SECONDS);
  }

  return { otpId, code, setCode, resendIn, request };
}
