export const CODE_LENGTH = 6;

export type OtpPurpose = 'login' | 'signup' | 'reset' | 'change-email' | 'change-phone';

/** The digits of a typed or pasted code. */
export const cleanCode = (text: string) => text.replace(/\D/g, '').slice(0, CODE_LENGTH);
