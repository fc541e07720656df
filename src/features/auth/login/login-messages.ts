import { errorCode } from '@/core/backend/error-message';
import { lookup } from '@/core/lookup';
import { checkEmailRegistered } from '@/domain/credentials/calls';

const NO_ACCOUNT = 'Энэ и-мэйл хаягаар бүртгэл олдсонгүй.';
const WRONG_PASSWORD = 'Нууц үг буруу байна.';
const WRONG_CREDENTIALS = 'И-мэйл хаяг эсвэл нууц үг буруу байна.';

export const SIGN_IN_FAILED = 'Нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.';

const MESSAGES = {
  'auth/invalid-credential': WRONG_CREDENTIALS,
  'auth/wrong-password': WRONG_CREDENTIALS,
  'auth/user-not-found': WRONG_CREDENTIALS,
  'auth/invalid-email': 'И-мэйл хаяг буруу байна.',
  'auth/too-many-requests': 'Хэт олон оролдлого. Хэсэг хүлээгээд дахин оролдоно уу.',
};

export function messageFor(failure: unknown): string {
  return lookup(MESSAGES, errorCode(failure)) ?? SIGN_IN_FAILED;
}

/** Whether an account has this address; null when the server could not say. */
const isEmailRegistered = (email: string) =>
  checkEmailRegistered({ email }).then(
    ({ registered }) => registered === true,
    () => null,
  );

/**
 * The message for a failed sign-in. Where possible, it says whether address or password was wrong.
 */
export async function credentialMessageFor(failure: unknown, email: string): Promise<string> {
  const code = errorCode(failure);
  if (code === 'auth/user-not-found') return NO_ACCOUNT;
  if (code === 'auth/wrong-password') return WRONG_PASSWORD;

  const registered = code === 'auth/invalid-credential' ? await isEmailRegistered(email) : null;
  if (registered === null) return messageFor(failure);
  return registered ? WRONG_PASSWORD : NO_ACCOUNT;
}
