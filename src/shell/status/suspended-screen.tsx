import { StyleSheet, Text, View } from 'react-native';

import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { logOut } from '@/core/session/session';
import { Card, IconAlertTriangle, IconLogOut, IconBadge, PrimaryButton } from '@/design-system';
import { RADIUS, TOKENS, TONES, TYPE, useRoleAccent } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';

import { Splash } from '../splash';

/** All that an account suspended by staff sees of the app. */
export function SuspendedScreen() {
  const { profile, loading } = useUserProfile();
  return loading ? <Splash /> : <AdminSuspendedBlock reason={profile?.suspendReason} />;
}

function AdminSuspendedBlock({ reason }: { reason?: string }) {
  const t = useT();
  const accent = useRoleAccent();

  return (
    <FrameScroll contentStyle={styles.page}>
      <Card style={styles.card}>
        <IconBadge icon={IconAlertTriangle} accent={TONES.red} size={56} iconSize={26} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('Таны хандах эрхийг түр хассан байна')}
        </Text>
        <Text style={styles.text}>
          {t(
            'Админ таны бүртгэлийг түр хязгаарласан тул та одоогоор платформд хандах боломжгүй байна.',
          )}
        </Text>
        {reason ? (
          <View style={styles.reasonBox}>
            <Text style={styles.reason}>
              <Text style={styles.reasonLabel}>{t('Шалтгаан')}: </Text>
              {reason}
            </Text>
          </View>
        ) : null}
        <PrimaryButton
          accent={accent.fg}
          leadingIcon={<IconLogOut size={18} color={TOKENS.onBrand} />}
          onPress={logOut}
          style={styles.button}
        >
          {t('Гарах')}
        </PrimaryButton>
      </Card>
    </FrameScroll>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: { width: '100%', maxWidth: 380, alignItems: 'center', gap: 12, padding: 24 },
  title: { ...TYPE.titleSm, textAlign: 'center' },
  text: { ...TYPE.proseLg, textAlign: 'center' },
  reasonBox: {
    alignSelf: 'stretch',
    padding: 12,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.bg,
  },
  reason: { ...TYPE.bodySm, lineHeight: 19 },
  reasonLabel: { color: TOKENS.inkMuted },
  button: { marginTop: 6 },
});
