import { userTypeLabel, userTypeTone } from '@/admin/shared/account-labels';
import { firstLetters, type Account } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';
import { Avatar, HStack, StatusPill } from '@/design-system';
import { SP } from '@/design-system/theme';

import { userStatusLabel, userStatusTone } from './user-texts';

const AVATAR_TONES = ['green', 'blue', 'violet', 'navy'] as const;

export function UserAvatar({ user, size }: { user: Account; size: number }) {
  const tone = AVATAR_TONES.find((own) => own === userTypeTone(user.type)) ?? 'coral';
  return <Avatar size={size} tone={tone} initials={firstLetters(user.displayName || user.email)} />;
}

/** An account's type and status. */
export function UserPills({ user: { type, status } }: { user: Account }) {
  const t = useT();

  return (
    <HStack wrap gap={SP.xs}>
      <StatusPill tone={userTypeTone(type)}>{t(userTypeLabel(type)) || '—'}</StatusPill>
      <StatusPill dot tone={userStatusTone(status)}>
        {t(userStatusLabel(status)) || '—'}
      </StatusPill>
    </HStack>
  );
}
