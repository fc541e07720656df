import { digitsOf } from '@/core/format/phone';

export const CODE_LENGTH = 6;

export type OtpPurpose = 'login' | 'signup' | 'reset' | 'change-email' | 'change-phone';

/** The digits of a typed or pasted code. */
export const cleanCode = (text: string) => digitsOf(text).slice(0, CODE_LENGTH);
