import { isSyntheticChildEmail } from '@/domain/school/login-name';

/** An address that mail can reach: empty for none, and for a pupil's made-up one. */
export function realEmail(email = ''): string {
  return isSyntheticChildEmail(email) ? '' : email;
}
