import { errorCode } from '@/core/backend/error-message';
import { NoAnswer } from '@/core/backend/failure';
import { lookup } from '@/core/lookup';

import { isWrongPassword } from './change-password';

export const TRY_AGAIN = 'Алдаа гарлаа. Дахин оролдоно уу.';
export const SIGN_IN_AGAIN = 'Дахин нэвтэрч орно уу.';

function messageOf(failure: unknown, own: Record<string, string>): string | undefined {
  if (failure instanceof NoAnswer) return failure.message;
  if (isWrongPassword(failure)) return 'Одоогийн нууц үг буруу байна.';
  return lookup({ 'auth/requires-recent-login': SIGN_IN_AGAIN, ...own }, errorCode(failure));
}

/** Why the identity service did not change the password, untranslated. */
export function passwordChangeMessage(failure: unknown): string {
  return messageOf(failure, { 'auth/weak-password': 'Шинэ нууц үг хэт сул байна.' }) ?? TRY_AGAIN;
}

const EMAIL_REFUSALS = {
  'auth/invalid-email': 'И-мэйл хаяг буруу байна.',
  'auth/email-already-in-use': 'Энэ и-мэйл аль хэдийн ашиглагдсан байна.',
  'auth/operation-not-allowed': 'И-мэйл солих боломжгүй байна.',
};

/** Why the identity service sent no link to a new address, untranslated. */
export function emailChangeMessage(failure: unknown): string {
  return messageOf(failure, EMAIL_REFUSALS) ?? 'И-мэйл солиход алдаа гарлаа. Дахин оролдоно уу.';
}
