import { isRoleGroup, roleGroupOf } from '@/core/navigation/role-groups';

import type { AccountFacts } from './account-facts';
import { mayEnter, sectionOf } from './sections';

const ONBOARDING = '(onboarding)';
const NOT_FOUND = '+not-found';

/** Open sections that one is sent back from: the start page, and the notice of a suspension. */
const SENT_BACK_FROM = ['', 'suspended'];

interface GateInput {
  account: AccountFacts;
  /** The visitor's last session was ended for them, and the sign-in page says so. */
  revoked?: boolean;
  /** Where an account that has just signed in begins, if it may be there. */
  landing?: string;
  /** The platform asks businesses for a plan up front, and this account has none in force. */
  planMissing: boolean;
  /** The account is on the address page only because its profile had not arrived. */
  addressGuessed?: boolean;
  /** The first segment of the current route; none on "/". */
  section: string | undefined;
}

const page = (name: string, section = name) => ({ path: `/${name}`, section });

function gateTarget(account: AccountFacts, planMissing: boolean) {
  const { kind, type, status } = account;
  if (kind === 'visitor') return page('intro');
  if (kind === 'staff') return page('admin');
  if (kind === 'barred') return page('suspended');
  if (kind === 'business' && status === 'pending') {
    if (account.kycSubmitted) return page('pending', ONBOARDING);
    return page(account.hasAddress ? 'kyc' : 'address', ONBOARDING);
  }
  if (kind === 'business' && planMissing) return page('plan', ONBOARDING);
  return page(type === 'member' ? 'access-restricted' : roleGroupOf(type));
}

/** The section of an account's home; null for a visitor, and for one held at a step before it. */
export function homeSection(account: AccountFacts, planMissing: boolean): string | null {
  const { section } = gateTarget(account, planMissing);
  return isRoleGroup(section) || section === 'admin' ? section : null;
}

/** The path that the account has to be moved to, or null when it may stay where it is. */
export function gateRedirect({
  account,
  revoked = false,
  landing,
  planMissing,
  addressGuessed = false,
  section = '',
}: GateInput): string | null {
  // Anyone may stay on the not-found page, which explains a bad link and leads home.
  if (section === NOT_FOUND) return null;

  const target = gateTarget(account, planMissing);
  if (addressGuessed ? target.path === '/address' : section === target.section) return null;

  // Whoever is held at a step, or belongs in the console, has no other place to be.
  const mayLookAround = account.kind === 'visitor' || isRoleGroup(target.section);
  const mayBeIn = (place: string) =>
    mayLookAround && mayEnter(place, account) && !SENT_BACK_FROM.includes(place);
  if (mayBeIn(section)) return null;

  if (revoked) return '/login';
  const signingIn = section === '(auth)' && landing && mayBeIn(sectionOf(landing.slice(1)));
  return signingIn ? landing : target.path;
}
