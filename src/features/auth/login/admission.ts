import { resumeRoute } from '@/core/navigation/resume-route';
import type { SignedInAccount } from '@/domain/credentials/sign-in';
import type { LandingStats } from '@/domain/platform/records';

type Switches = Pick<LandingStats, 'regularAccessDisabled' | 'userLoginOtpEnabled'>;

export interface Admission {
  verdict: 'enter' | 'ask-code' | 'turn-away';
  route: string;
}

/** Decides the next step of a sign-in once its password has been accepted. */
export function admissionOf(account: Omit<SignedInAccount, 'user'>, switches: Switches): Admission {
  const { staff, type, status, profile } = account;
  if (staff) return { verdict: 'enter', route: '/admin' };
  if (type === 'regular' && switches.regularAccessDisabled) {
    return { verdict: 'turn-away', route: '/access-restricted' };
  }

  const route = resumeRoute({ ...profile, type, status });
  const exempt = route === '/suspended' || type === 'child' || type === 'collector';
  return { verdict: exempt || !switches.userLoginOtpEnabled ? 'enter' : 'ask-code', route };
}
