import { serverFunction } from '@/core/backend/server-function';

import type { OtpPurpose } from './email-code';

/** For "login" and "change-phone" the code goes to the account's own address. */
export const requestEmailOtp = serverFunction<
  { purpose: OtpPurpose; email?: string },
  { otpId: string }
>('requestEmailOtp', 'ask');

/** Rejects when the code is wrong or has run out. */
export const verifyEmailOtp = serverFunction<{ otpId: string; code: string }>(
  'verifyEmailOtp',
  'ask',
);

export const checkEmailRegistered = serverFunction<{ email: string }, { registered?: boolean }>(
  'checkEmailRegistered',
  'ask',
);

export const resetPasswordWithOtp = serverFunction<{
  email: string;
  otpId: string;
  code: string;
  newPassword: string;
}>('resetPasswordWithOtp');
