import { initialsOf } from '@/core/format/initials';
import type { UserProfile } from '@/core/identity/account';
import type { RoleGroup } from '@/core/navigation/role-groups';

/** What a buying point is called. */
export const CENTER_LABEL = 'Дахивар нөөцийн цэг';

const ROLES = {
  user: { label: 'Хувь хүн', tone: 'coral' },
  org: { label: 'Байгууллага', tone: 'blue' },
  ctr: { label: CENTER_LABEL, tone: 'green' },
  child: { label: 'Сурагч', tone: 'violet' },
  collector: { label: 'Бүртгэгч', tone: 'navy' },
} as const satisfies Record<RoleGroup, { label: string; tone: string }>;

/** An account as it is shown in person: in a header, on a saved-login card. */
export interface Identity {
  name: string;
  sub: string;
  initials: string;
  tone: (typeof ROLES)[RoleGroup]['tone'];
  photoURL?: string;
}

function ownTexts(
  role: RoleGroup,
  { profile, address }: UserProfile,
): { name?: string; sub?: string } {
  switch (role) {
    case 'org':
      return { name: profile.orgName };
    case 'ctr':
      return { name: profile.centerName };
    case 'child':
      return { sub: profile.school };
    case 'collector':
      return {};
    case 'user':
      return { sub: address };
  }
}

/** The name, second line, initials, tone and photo of an account. The texts are untranslated. */
export function deriveIdentity(role: RoleGroup, account?: UserProfile | null): Identity {
  const { label, tone } = ROLES[role];
  if (!account) return { name: label, sub: '', initials: initialsOf(label), tone };

  const own = ownTexts(role, account);
  const name = own.name || account.displayName || label;
  return {
    name,
    sub: own.sub || label,
    initials: initialsOf(name),
    tone,
    photoURL: account.photoURL,
  };
}
