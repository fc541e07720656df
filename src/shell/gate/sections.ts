import { isRoleGroup, roleGroupOf } from '@/core/navigation/role-groups';
import { SIDE, TOKENS } from '@/design-system/theme/tokens';

import { isOrdinary, type AccountFacts } from './account-facts';

const OPEN_TO_ALL = [
  'index',
  '+not-found',
  'help',
  'policy',
  'about',
  'volunteer',
  'access-restricted',
];

/** Sections at the bottom of an account's stack, with nothing to swipe back to. */
const NO_SWIPE_BACK = ['admin', 'suspended', '(onboarding)', 'welcome'];

/** Sections whose screens begin without the white header that all others have. */
const PLAIN_TOPS = [
  '',
  '+not-found',
  'access-restricted',
  'suspended',
  'intro',
  'welcome',
  'join',
  'payment',
  '(onboarding)',
];

/** The section that a route of the root stack lies in: "news/[articleId]" lies in "news". */
export function sectionOf(routeName: string): string {
  return routeName.replace(/\/.*/, '');
}

/** Whether the root stack offers a section to an account that is now in `current`. */
export function mayEnter(section: string, account: AccountFacts, current?: string): boolean {
  const { kind, type, status } = account;
  if (OPEN_TO_ALL.includes(section)) return true;
  if (isRoleGroup(section)) {
    const approved = kind === 'personal' || (kind === 'business' && status !== 'pending');
    return approved && roleGroupOf(type) === section;
  }

  switch (section) {
    case '(auth)':
      // An account that has just signed in stays until the gate has moved it on.
      return kind === 'visitor' || current === section;
    case 'intro':
      return kind === 'visitor';
    case 'admin':
      return kind === 'staff';
    case 'suspended':
      return kind !== 'visitor' && status === 'suspended';
    case '(onboarding)':
    case 'join':
      return kind === 'business';
    default:
      return isOrdinary(account);
  }
}

export function allowsSwipeBack(section: string): boolean {
  return !isRoleGroup(section) && !NO_SWIPE_BACK.includes(section);
}

/** The colour behind the status bar, which continues the top of the screen. */
export function topColor(
  segments: readonly string[],
  account: AccountFacts,
  ready: boolean,
): string {
  const [section = ''] = segments;
  if (segments.includes('scan')) return TOKENS.cameraBg;
  if (!ready) return TOKENS.bg;
  if (account.kind === 'staff' && section === 'admin') return SIDE;

  const whiteHeader = isOrdinary(account) && !PLAIN_TOPS.includes(section);
  return section === '(auth)' || whiteHeader ? TOKENS.card : TOKENS.bg;
}
