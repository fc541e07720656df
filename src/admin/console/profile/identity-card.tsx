import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { HStack, StatusPill, type PillTone } from '@/design-system';
import { SP, TONES, TYPE } from '@/design-system/theme';
import { AvatarButton } from '@/widgets/profile/avatar-button';

const STATUS_PILLS: Record<string, { label: string; tone: PillTone }> = {
  active: { label: 'Идэвхтэй', tone: 'green' },
  pending: { label: 'Хүлээгдэж байгаа', tone: 'amber' },
  suspended: { label: 'Түдгэлзүүлсэн', tone: 'red' },
};

/** Photo, name and standing. Unlike members, staff may change their photo at any time. */
export function IdentityCard({ account }: { account: UserProfile }) {
  const t = useT();
  const status = lookup(STATUS_PILLS, account.status);

  return (
    <ACard style={styles.card}>
      <HStack gap={14}>
        <AvatarButton account={account} tone="coral" accent={TONES.coral} namelessInitial="А" />
        <View style={styles.lines}>
          <Text numberOfLines={1} style={TYPE.titleSm}>
            {account.displayName || '—'}
          </Text>
          <HStack wrap gap={6}>
            <StatusPill tone="coral">{t('Админ')}</StatusPill>
            {status ? (
              <StatusPill dot tone={status.tone}>
                {t(status.label)}
              </StatusPill>
            ) : null}
          </HStack>
        </View>
      </HStack>
      <Text style={TEXT.hint}>{t('Профайл зургаа хүссэн үедээ солих боломжтой')}</Text>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  lines: { flex: 1, gap: 6 },
});
