import { roleGroupOf } from './role-groups';

interface ResumingAccount {
  type?: string | null;
  status?: string | null;
  kycStatus?: string | null;
  suspendedAt?: Date | null;
}

/** Where an account lands after signing in or being reviewed. The root gate may still move it on. */
export function resumeRoute({ type, status, kycStatus, suspendedAt }: ResumingAccount): string {
  if (status === 'suspended' && suspendedAt) return '/suspended';
  if (type === 'admin') return '/admin';

  const group = roleGroupOf(type);
  if ((group !== 'org' && group !== 'ctr') || status === 'active') return `/${group}`;
  if (status === 'suspended') return '/profile/subscription';
  return kycStatus === 'submitted' ? '/pending' : `/join/${group}-kyc`;
}
