import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, ErrorState, IconBadge, IconQr, Loader, QrCode } from '@/design-system';
import { font, PUPIL_ACCENT, SP, TOKENS } from '@/design-system/theme';
import { encodeChildQr, formatChildCode } from '@/domain/school/child-qr';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';
import { schoolStyles } from '@/widgets/school/styles';
import { FlowTabBar } from '@/widgets/tab-bar/flow-tab-bar';

import { useOwnCode } from './use-own-code';

/** The personal code by which a collector finds the pupil. */
export function ChildQrScreen() {
  const t = useT();
  const { back } = useNav();

  return (
    <Page role="child" title={t('Миний QR')} onBack={() => back('/child')}>
      <FrameScroll contentStyle={schoolStyles.body}>
        <Text style={schoolStyles.text}>
          {t(
            'Сургууль дээр дахивраа тушаахдаа энэ кодыг үзүүлнэ. Ажилтан уншаад таны нэр дээр бүртгэнэ.',
          )}
        </Text>
        <Card style={styles.card}>
          <PersonalCode />
        </Card>
      </FrameScroll>
      <FlowTabBar role="child" />
    </Page>
  );
}

function PersonalCode() {
  const t = useT();
  const { code, loading, error, retry } = useOwnCode();

  if (code) {
    return (
      <>
        <QrCode value={encodeChildQr(code)} label={t('Миний QR')} size={200} />
        <Text style={schoolStyles.detail}>{t('Хувийн код')}</Text>
        <Text style={styles.code}>{formatChildCode(code)}</Text>
      </>
    );
  }
  if (error) return <ErrorState onRetry={retry} />;
  if (loading) return <Loader role="child" style={styles.loader} />;
  return (
    <>
      <IconBadge icon={IconQr} accent={PUPIL_ACCENT} size={72} />
      <Text style={schoolStyles.title}>{t('Код хараахан үүсээгүй')}</Text>
      <Text style={[schoolStyles.text, schoolStyles.centred]}>
        {t('Багш эсвэл манай ажилтанд хандана уу.')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SP.sm, paddingVertical: SP.xxl },
  loader: { height: 232, justifyContent: 'center' },
  code: font(28, '700', TOKENS.ink, { letterSpacing: 3 }),
});
