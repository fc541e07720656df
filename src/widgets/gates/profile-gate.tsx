import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Dot, IconAlertTriangle, PrimaryButton } from '@/design-system';
import { RADIUS, roleAccent, TOKENS, TYPE } from '@/design-system/theme';
import { useProfileCompleteness } from '@/domain/account/use-profile-completeness';

import { GateBlock } from './gate-block';

/** Lists what the profile still lacks in place of a screen that needs it complete. */
export function ProfileGate({ children }: { children: ReactNode }) {
  const t = useT();
  const { go } = useNav();
  const { profile } = useUserProfile();
  const { loading, missing } = useProfileCompleteness();
  const accent = roleAccent(profile?.type);

  if (loading || missing.length === 0) return children;
  return (
    <GateBlock
      icon={IconAlertTriangle}
      accent={accent}
      header={t('Профайл')}
      title={t('Профайлаа гүйцээнэ үү')}
      text={t('Үргэлжлүүлэхийн тулд дараах мэдээллийг бөглөнө үү.')}
    >
      <View role="list" style={styles.list}>
        {missing.map(({ key, label }) => (
          <View key={key} role="listitem" style={styles.row}>
            <Dot size={6} color={accent.fg} />
            <Text style={TYPE.body}>{t(label)}</Text>
          </View>
        ))}
      </View>
      <PrimaryButton accent={accent.fg} onPress={() => go('/profile?complete=1')}>
        {t('Профайл засах')}
      </PrimaryButton>
    </GateBlock>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, padding: 16, borderRadius: RADIUS.lg, backgroundColor: TOKENS.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
