import type { UserProfile } from '@/core/identity/account';
import { resumeRoute } from '@/core/navigation/resume-route';

/** What a profile means for the waiting page: a path to leave for, a rejection, or neither. */
export function reviewProgress(profile: UserProfile | null): { next?: string; rejected?: true } {
  if (!profile) return {};
  const { type, status, kycStatus } = profile;

  if (status !== 'active') {
    if (kycStatus === 'rejected') return { rejected: true };
    if (kycStatus === 'submitted') return {};
  }
  return { next: resumeRoute({ type, status, kycStatus }) };
}
