import { errorCode } from '@/core/backend/error-message';
import { failureMessage } from '@/core/backend/failure';
import type { SignupRequest } from '@/domain/account/signup-calls';
import type { Credentials } from '@/domain/credentials/sign-in';

/** The sign-up request built from a form's fields. Its texts are untranslated. */
export interface Application {
  /** The first validation error in the fields. */
  problem: string | null;
  /** Where the code goes; none for an account without an e-mail address. */
  codeAddress?: string;
  /** What the new account signs in with. */
  login: Credentials;
  create: (proof: Pick<SignupRequest, 'otpId' | 'code'>) => Promise<unknown>;
  /** The message for a login that someone already has. */
  takenMessage: string;
  /** The route that the new account starts on. */
  next: string;
}

const NOT_SIGNED_IN = 'Бүртгэл үүссэн ч нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.';

export function signupMessageFor(failure: unknown, takenMessage: string): string {
  switch (errorCode(failure)) {
    case 'auth/email-already-in-use':
    case 'functions/already-exists':
      return takenMessage;
    case 'auth/invalid-email':
      return 'И-мэйл хаяг буруу байна.';
    default:
      // An `auth/` error can only come from the sign-in, which runs after the account was created.
      if (errorCode(failure).startsWith('auth/')) return NOT_SIGNED_IN;
      return failureMessage(failure, 'Бүртгэхэд алдаа гарлаа. Дахин оролдоно уу.');
  }
}
