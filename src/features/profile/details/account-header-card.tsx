import { StyleSheet, Text, View } from 'react-native';

import { EN_MONTHS } from '@/core/format/dates';
import type { AccountType, UserProfile } from '@/core/identity/account';
import { isEn, type Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { roleGroupOf } from '@/core/navigation/role-groups';
import { useNow } from '@/core/use-now';
import { Card, HStack, StatusPill } from '@/design-system';
import { SP, TYPE, type Accent } from '@/design-system/theme';
import { avatarCooldownDaysLeft } from '@/domain/account/avatar-cooldown';
import { CENTER_LABEL, deriveIdentity } from '@/domain/account/identity';
import { AvatarButton } from '@/widgets/profile/avatar-button';

const ROLE_LABELS = {
  regular: 'Иргэн',
  center: CENTER_LABEL,
  child: 'Сурагч',
  collector: 'Бүртгэгч',
  member: 'Гишүүн',
} satisfies Partial<Record<AccountType, string>>;

function roleLabel({ type, profile }: UserProfile): string {
  if (type === 'org') return profile.orgType === 'aan' ? 'ААН' : 'СӨХ';
  return lookup(ROLE_LABELS, type) ?? 'Админ';
}

function joinedLine(joined: Date, t: Translate): string {
  const [year, month] = [joined.getFullYear(), joined.getMonth()];
  return isEn(t) ? `Joined ${EN_MONTHS[month]} ${year}` : `${year} оны ${month + 1}-р сард нэгдсэн`;
}

/** Who the account is: photo, name, role and when it joined. */
export function AccountHeaderCard({ account, accent }: { account: UserProfile; accent: Accent }) {
  const t = useT();
  const daysLeft = avatarCooldownDaysLeft(account, useNow());
  const { tone } = deriveIdentity(roleGroupOf(account.type));

  return (
    <Card style={styles.card}>
      <HStack gap={14}>
        <AvatarButton account={account} tone={tone} accent={accent} locked={daysLeft > 0} />
        <View style={styles.lines}>
          <Text numberOfLines={2} style={TYPE.titleSm}>
            {account.displayName || '—'}
          </Text>
          <StatusPill tone={tone}>{t(roleLabel(account))}</StatusPill>
          {account.createdAt ? (
            <Text style={TYPE.caption}>{joinedLine(account.createdAt, t)}</Text>
          ) : null}
        </View>
      </HStack>
      {daysLeft > 0 && (
        <Text style={TYPE.caption}>
          {`${t('Зургаа')} ${daysLeft} ${t('хоногийн дараа солих боломжтой', daysLeft)}`}
        </Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md, padding: SP.lg },
  lines: { flex: 1, alignItems: 'flex-start', gap: 5 },
});
