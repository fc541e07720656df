import type { AccountStatus, AccountType, UserProfile } from '@/core/identity/account';
import type { AuthClaims } from '@/core/identity/claims';

/** What the root gate knows of whoever is using the app. */
export interface AccountFacts {
  /** "barred" is suspended by staff; "business" is an organisation or a buying point. */
  kind: 'visitor' | 'staff' | 'barred' | 'business' | 'personal';
  type?: AccountType;
  status?: AccountStatus;
  kycSubmitted: boolean;
  hasAddress: boolean;
}

/** The profile is fresher than the token, so it is read first. Signed out, `claims` is null. */
export function accountFacts(claims: AuthClaims | null, profile: UserProfile | null): AccountFacts {
  const type = profile?.type ?? claims?.type;
  const status = profile?.status ?? claims?.status;

  function kind(): AccountFacts['kind'] {
    if (!claims) return 'visitor';
    if (claims.admin || type === 'admin') return 'staff';
    if (status === 'suspended' && profile?.suspendedAt) return 'barred';
    return type === 'org' || type === 'center' ? 'business' : 'personal';
  }

  return {
    kind: kind(),
    type,
    status,
    kycSubmitted: profile?.kycStatus === 'submitted',
    hasAddress: profile?.profile.address !== undefined,
  };
}

/** Signed in, and neither staff nor suspended by them. */
export function isOrdinary({ kind }: AccountFacts): boolean {
  return kind === 'business' || kind === 'personal';
}

export function hasWallet(account: AccountFacts): boolean {
  return isOrdinary(account) && account.type !== 'collector';
}
