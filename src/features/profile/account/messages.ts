import { errorCode } from '@/core/backend/error-message';
import { isWrongPassword } from '@/domain/credentials/change-password';

export const TRY_AGAIN = 'Алдаа гарлаа. Дахин оролдоно уу.';
export const SIGN_IN_AGAIN = 'Дахин нэвтэрч орно уу.';

/** Why the identity service did not change the password, still to be translated. */
export function passwordChangeMessage(failure: unknown): string {
  if (isWrongPassword(failure)) return 'Одоогийн нууц үг буруу байна.';
  switch (errorCode(failure)) {
    case 'auth/requires-recent-login':
      return SIGN_IN_AGAIN;
    case 'auth/weak-password':
      return 'Шинэ нууц үг хэт сул байна.';
    default:
      return TRY_AGAIN;
  }
}
