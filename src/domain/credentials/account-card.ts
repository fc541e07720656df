import type { UserProfile } from '@/core/identity/account';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { deriveIdentity } from '@/domain/account/identity';

/** How the sign-in page shows an account whose sign-in is saved. */
export function accountCard(role: RoleGroup, account: UserProfile | null) {
  const { name, sub, tone, photoURL } = deriveIdentity(role, account);
  return { name, roleLabel: sub, tone, photoUrl: photoURL ?? null };
}
