import { StyleSheet, Text, View } from 'react-native';

import { normalizePhone } from '@/core/format/phone';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, ErrorState, IconBadge, IconQr, Loader, QrCode } from '@/design-system';
import { font, SP, TOKENS, TYPE, USER_ACCENT } from '@/design-system/theme';
import { encodeUserQr } from '@/domain/account/user-qr';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';
import { FlowTabBar } from '@/widgets/tab-bar/flow-tab-bar';

import { CardMessage } from './card-message';

/** The code by which a buying point finds a household at a walk-in. */
export function MyQrScreen() {
  const t = useT();
  const { back } = useNav();

  return (
    <Page role="user" title={t('Миний QR')} onBack={() => back('/user')}>
      <FrameScroll contentStyle={styles.body}>
        <Text style={TYPE.proseLg}>
          {t(
            'Дахивар нөөцийн цэг дээр дахивраа тушаахдаа энэ кодыг үзүүлнэ. Ажилтан уншаад таныг шууд олно.',
          )}
        </Text>
        <Card>
          <OwnCode />
        </Card>
      </FrameScroll>
      <FlowTabBar role="user" />
    </Page>
  );
}

function OwnCode() {
  const t = useT();
  const { profile, loading, error, retry } = useUserProfile();
  const code = encodeUserQr(profile?.phone);

  if (error) return <ErrorState onRetry={retry} />;
  if (loading) return <Loader role="user" style={styles.loader} />;
  if (!code) {
    return (
      <CardMessage
        title={t('Утасны дугаар бүртгэгдээгүй')}
        text={t('Профайл дээрээ утасны дугаараа нэмбэл QR код үүснэ.')}
      >
        <IconBadge icon={IconQr} size={62} iconSize={28} accent={USER_ACCENT} />
      </CardMessage>
    );
  }

  return (
    <View style={styles.code}>
      <QrCode value={code} label={t('Миний QR')} />
      <Text style={TYPE.caption}>{t('Утасны дугаар')}</Text>
      <Text style={styles.phone}>{normalizePhone(profile?.phone).replace(/^\d{4}/, '$& ')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.lg, padding: SP.xl },
  loader: { height: 232, justifyContent: 'center' },
  code: { alignItems: 'center', gap: SP.xs, paddingBottom: SP.md },
  phone: font(22, '600', TOKENS.ink, { letterSpacing: 1 }),
});
