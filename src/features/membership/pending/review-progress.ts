import type { UserProfile } from '@/core/identity/account';
import { resumeRoute } from '@/core/navigation/resume-route';

const NO_REASON_GIVEN = 'Баримт бичиг шаардлага хангаагүй.';

/** What a profile means for the waiting page: a path to leave for, a rejection to show, or neither. */
export function reviewProgress(profile: UserProfile | null): { next?: string; rejection?: string } {
  if (!profile) return {};
  const { type, status, kycStatus, kycRejectionReason } = profile;

  if (status !== 'active') {
    if (kycStatus === 'rejected') return { rejection: kycRejectionReason || NO_REASON_GIVEN };
    if (kycStatus === 'submitted') return {};
  }
  return { next: resumeRoute({ type, status, kycStatus }) };
}
