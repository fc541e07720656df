import { errorCode } from '@/core/backend/error-message';
import { failureMessage } from '@/core/backend/failure';
import type { SignupRequest } from '@/domain/account/signup-calls';
import type { Credentials } from '@/domain/credentials/sign-in';

/** What a sign-up form's fields amount to. Its texts are still to be translated. */
export interface Application {
  /** The first objection to the fields. */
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
      // The identity service is only asked to sign in, which it is once the account exists.
      if (errorCode(failure).startsWith('auth/')) return NOT_SIGNED_IN;
      return failureMessage(failure, 'Бүртгэхэд алдаа гарлаа. Дахин оролдоно уу.');
  }
}
